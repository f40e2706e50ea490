/*
 * Draws loadouts before a trial: the cell to choose one, the preview in the weapon alert, and the
 * panel that explains a set's bonus. Both loadout nodes leave the pieces, the bonus and the values
 * to SuitGlance and pass it the coming trial, so attack and power are measured with its theme.
 * SuitGlance in turn calls ShowSuitInfo when the bonus button is touched and disposes the panel on
 * release.
 */
using EducationUI;

namespace TrialUI;

/// <summary>A loadout for a trial, with the effect of the trial's theme on its attack.</summary>
public partial class TrialSuitChooseCellNode
{
    public Action<HeroSuitData>? confirmBtnEvent { get; set; }

    public HeroSuitData suitData { get; private set; } = null!;

    /// <param name="run">The trial that is about to begin.</param>
    public void reload(EducationNode educationNode, HeroSuitData suit, BattleStageObject run)
    {
        suitData = suit;
        titleLabel.Text = LocalizedUtils.Format(run is ChipTrialStageObject ? "套装{0}" : "装备{0}", IntConvert.toLocalNum(suit.id));
        // The loadout must have a weapon, which is used here and for the theme below. Since it has
        // its own icon, the list starts at slot 1 with four places.
        SuitGlance.ShowPiece(weaponNode, suit.weapon!);
        SuitGlance.ShowPieces(equipList, suit, firstSlot: 1, places: 4);
        SuitGlance.ShowBonus(suitLabel, infoBtn, suit);
        (attackLabel.Text, healthLabel.Text, var power) = SuitGlance.Measure(educationNode, suit, run);
        powerNode.textLabel.Text = LocalizedUtils.Format("战力:{0}", ObjectConvert.toMPLString(power));

        // A stage that is no TrialStageObject counts as 0. A bonus of 0.2 gives the page "add" and
        // a plus sign; -0.1 gives "sub" with no sign added here; 0 gives "no".
        var theme = (run as TrialStageObject)?.ThemeBonus(suit.weapon!.config.weaponType) ?? 0;
        hasChangeScore.SelectedPage = theme > 0 ? "add" : theme < 0 ? "sub" : "no";
        additionScoreLabel.Text = (theme > 0 ? "+" : "") + FloatConvert.rateString((float)theme);
    }

    /// <summary>
    /// Added once per cell, but reads suitData and confirmBtnEvent only at the tap, so a cell that
    /// was reloaded confirms the loadout it shows now.
    /// </summary>
    protected override void OnCreated() => btn.Clicked.Add(() => confirmBtnEvent?.Invoke(suitData));
}

/// <summary>The loadout with the weapon that a trial requires.</summary>
public partial class TrialEquipAlertSuitNode
{
    /// <param name="run">The trial that is about to begin.</param>
    public void reload(EducationNode educationNode, HeroSuitData suitData, BattleStageObject run)
    {
        suitTitleLabel.Text = LocalizedUtils.Format("装备{0}", IntConvert.toLocalNum(suitData.id));
        SuitGlance.ShowPieces(equipList, suitData, firstSlot: 0, places: 5);
        SuitGlance.ShowBonus(suitLabel, infoBtn, suitData);
        (attackLabel.Text, healthLabel.Text, _) = SuitGlance.Measure(educationNode, suitData, run);
    }
}

/// <summary>A floating panel with a set's pieces and its effect. Missing pieces are dark.</summary>
public partial class TrialSuitBonusNode
{
    private const float OverFinger = 150;

    /// <returns>The panel, which the caller disposes.</returns>
    public static TrialSuitBonusNode? ShowSuitInfo(HeroSuitData suitData, EquipmentSuitObj suitObj, Vector2 clickPos)
    {
        if (CreateInstance() is not { } panel)
            return null;

        var root = UIRoot.Instance;
        panel.reloadSuit(suitData, suitObj);
        root.AddChild(panel);
        // Keeps the panel on the screen, with X as its centre and Y as its lower edge. With a root
        // 750 wide and a panel of 300 by 400, a tap at (700, 500) gives X = min(700, 600) = 600
        // and Y = max(350, 400) = 400. If the panel is wider than the root, the left limit wins.
        panel.Position = new Vector2(
            Math.Max(Math.Min(clickPos.X, root.Width - panel.Width / 2), panel.Width / 2), Math.Max(clickPos.Y - OverFinger, panel.Height));
        return panel;
    }

    private void reloadSuit(HeroSuitData suitData, EquipmentSuitObj suitObj)
    {
        var set = suitObj.suitData.config;
        list.Fill(set.equipmentCons, (TrialSuitBonusEquipCellNode cell, EquipmentConfig piece) =>
        {
            cell.iconNode.reload(piece);
            // Compares config ids over all worn pieces, whatever their slot: 0 leaves a worn piece
            // bright, 1 darkens a missing one.
            cell.showMask.SelectedIndex = suitData.equipments.Values.Any(worn => worn.config.id == piece.id) ? 0 : 1;
        });
        // Made only to get the description texts from the set's config; the hero's own equipment
        // is not touched.
        var effect = new EquipmentSuitInstance();
        effect.reloadByConfig(set);
        (nameLabel.Text, titleLabel.Text) = (suitObj.text, LocalizedUtils.Format("{0}件效果", suitObj.count));
        // With exactly BaseCount pieces the basic effect is described; any other count shows
        // nextDesc.
        descLabel.Text = suitObj.count == EquipmentSuit.BaseCount ? effect.localizedDesc : effect.nextDesc;
    }
}
