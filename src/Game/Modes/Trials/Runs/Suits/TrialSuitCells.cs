using EducationUI;

namespace TrialUI;

/// <summary>A loadout for a trial, with the effect of the trial's theme on its attack.</summary>
public partial class TrialSuitChooseCellNode
{
    public Action<HeroSuitData>? confirmBtnEvent { get; set; }

    public HeroSuitData suitData { get; private set; } = null!;

    /// <summary>For the arena, or without a theme.</summary>
    public void reload(EducationNode educationNode, HeroSuitData suitData, PTTData? pttData, BattleStageObject run)
    {
        Show(educationNode, suitData, run, LocalizedUtils.Format("装备{0}", IntConvert.toLocalNum(suitData.id)));
        var weaponType = suitData.weapon!.config.weaponType;
        if (pttData == null)
            ShowTheme(false, 0);
        else if (weaponType == pttData.config.weaponType)
            ShowTheme(true, TrialThemes.Bonus(educationNode, weaponType));
        else
            ShowTheme(false, TrialThemes.Malus(educationNode.mainData, pttData));
    }

    /// <summary>For a chip trial.</summary>
    public void reload(EducationNode educationNode, HeroSuitData suitData, TrialData level, BattleStageObject run)
    {
        var (trialConfig, trialConfigRoot) = (level.config, level.dataRoot.config);
        Show(educationNode, suitData, run, LocalizedUtils.Format("套装{0}", IntConvert.toLocalNum(suitData.id)));
        var fits = WeaponCategory.Weapons[suitData.weapon!.config.weaponType].key is { } key
            && trialConfigRoot.trialKey.StartsWith(key, StringComparison.Ordinal);
        ShowTheme(fits, (float)(fits ? trialConfig.themeBonus : trialConfig.otherThemeBonus));
    }

    protected override void OnCreated() => btn.Clicked.Add(() => confirmBtnEvent?.Invoke(suitData));

    private void Show(EducationNode educationNode, HeroSuitData suit, BattleStageObject run, string title)
    {
        (suitData, titleLabel.Text) = (suit, title);
        SuitGlance.ShowPiece(weaponNode, suit.weapon!);
        SuitGlance.ShowPieces(equipList, suit, firstSlot: 1, places: 4);
        SuitGlance.ShowBonus(educationNode, suitLabel, infoBtn, suit);
        (attackLabel.Text, healthLabel.Text, var power) = SuitGlance.Measure(educationNode, suit, run);
        powerNode.textLabel.Text = LocalizedUtils.Format("战力:{0}", ObjectConvert.toMPLString(power));
    }

    private void ShowTheme(bool fits, float rate)
    {
        hasChangeScore.SelectedPage = fits ? "add" : rate < 0 ? "sub" : "no";
        additionScoreLabel.Text = (fits ? "+" : "") + FloatConvert.rateString(rate);
    }
}

/// <summary>The loadout with the weapon that a trial requires.</summary>
public partial class TrialEquipAlertSuitNode
{
    public void reload(EducationNode educationNode, HeroSuitData suitData)
    {
        suitTitleLabel.Text = LocalizedUtils.Format("装备{0}", IntConvert.toLocalNum(suitData.id));
        SuitGlance.ShowPieces(equipList, suitData, firstSlot: 0, places: 5);
        SuitGlance.ShowBonus(educationNode, suitLabel, infoBtn, suitData);
        (attackLabel.Text, healthLabel.Text, _) = SuitGlance.Measure(educationNode, suitData);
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
            cell.showMask.SelectedIndex = suitData.equipments.Values.Any(worn => worn.config.id == piece.id) ? 0 : 1;
        });
        var effect = new EquipmentSuitInstance();
        effect.reloadByConfig(set);
        (nameLabel.Text, titleLabel.Text) = (suitObj.text, LocalizedUtils.Format("{0}件效果", suitObj.count));
        descLabel.Text = suitObj.count == EquipmentSuit.BaseCount ? effect.localizedDesc : effect.nextDesc;
    }
}
