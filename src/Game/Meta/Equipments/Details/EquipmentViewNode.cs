/*
 * Shows one piece, or an empty slot, in the item window. The two public reload methods record
 * whether a worn loadout or a loadout setting is being edited, and both go on to Show, which
 * renews the scope, settles the slot and subscribes to the piece. From then on the piece's events
 * call reloadView, which redraws properties, skills and buttons without subscribing again. A new
 * piece therefore has to come in through reload, not reloadView.
 */
using CommonUI;
using EducationUI;

namespace EquipmentUI;

/// <summary>The item window's view of the chosen piece: its properties and skills.</summary>
public partial class EquipmentViewNode
{
    /// <summary>Attack or health from smithing gets a row only above this value, in points.</summary>
    private const double SmallestShare = 0.5;

    private EducationNode educationNode = null!;
    /// <summary>
    /// Each reload sets one of these two and clears the other. The buttons test suitSettingData to
    /// choose between really wearing a piece and only writing it to the setting.
    /// </summary>
    private HeroSuitData? suitData;
    private HeroSuitSettingData? suitSettingData;

    /// <summary>Raised when a window that may have changed the piece has closed.</summary>
    public event Action? equipmentChangeEvent;

    /// <summary>
    /// The slot shown. The item window sets it before the first reload, because an empty slot has
    /// no piece to take it from.
    /// </summary>
    public int slotId { get; set; }

    public EquipmentInstance? equipmentInstance { get; private set; }

    private EducationData educationData => educationNode.mainData;

    public void reload(EducationNode educationNode, HeroSuitData suitData, EquipmentInstance? equipmentInstance)
    {
        (this.suitData, suitSettingData) = (suitData, null);
        Show(educationNode, equipmentInstance);
    }

    public void reload(EducationNode educationNode, HeroSuitSettingData suitSettingData, EquipmentInstance? equipmentInstance)
    {
        (suitData, this.suitSettingData) = (null, suitSettingData);
        Show(educationNode, equipmentInstance);
    }

    public void reloadView()
    {
        if (equipmentInstance is not { } piece)
            return;

        equipmentNode.reload(piece);
        equipmentNode.hideLevelLabel.SelectedIndex = 1;
        nameLabel.Text = piece.name;
        levelLabel.Text = LocalizedUtils.Format("等级{0}/{1}", piece.level, piece.maxLevel);
        reloadProperty(piece);
        ShowSkills(piece);
        ShowButtons(piece);
    }

    /// <summary>
    /// The order matters: weapons list the skills in this order, and other equipment shows just the
    /// first entry.
    /// </summary>
    private static List<IEquipmentSkillInstance> SkillsOf(EquipmentInstance piece) =>
        [.. piece.activeSkills, .. piece.abilitys, .. piece.caps,
            .. piece.dot is { } dot ? [dot] : Array.Empty<IEquipmentSkillInstance>()];

    private void Show(EducationNode main, EquipmentInstance? piece)
    {
        Scope.Renew(main);
        (educationNode, equipmentInstance) = (main, piece);
        // A material leaves slotId as it was, so the view stays on the slot the player came from.
        if (piece is { isMaterial: false })
            slotId = piece.config.type;
        // Needs an entry in Slots for slotId even when there is no piece, because the text for an
        // empty slot takes its name from there too.
        weaponType.SelectedIndex = EquipmentSlot.Slots[slotId].equipmentType;
        if (piece == null)
        {
            var slot = LocalizedUtils.StringForKey(EquipmentSlot.Slots[slotId].name);
            noEquipLabel.Text = LocalizedUtils.Format("当前未装备任何{0}\n请任选下方{0}进行装备", slot);
            (type.SelectedPage, hasSuitBonus.SelectedIndex) = ("none", 0);
            return;
        }

        Scope.Listen(piece, it =>
        {
            it.halfCostChangeEvent += reloadView;
            it.upgradeLevelEvent += _ => reloadView();
            it.upgradeQualityEvent += _ => reloadView();
            it.upgradeSmithEvent += _ => reloadView();
            it.protectedChangeEvent += reloadView;
        });
        // Changes to smithing abilities are raised by the smithing object and not by the piece, so
        // they need a listener of their own.
        Scope.Listen(piece.smith, it =>
        {
            it.addAbilityAction += (_, _, _) => reloadView();
            it.changeAbilityRateAction += (_, _) => reloadView();
        });
        reloadView();
    }

    private void reloadProperty(EquipmentInstance piece)
    {
        var rows = piece.properties.Keys
            .Select(key => new EquipmentDescObj(piece.getPropertyTitle(key), PieceTexts.Value(key, piece.getProperty(key))))
            .ToList();
        // The smithing shares are worked out for a hero; without one in the battle object their
        // rows are left out.
        if (piece.isSmith && educationNode.battleObject.hero is { } hero)
        {
            AddShare(BattleProperty.Attack, BattleProperty.SmithAttack, piece.additionAttackWithSmith(hero));
            AddShare(BattleProperty.Health, BattleProperty.SmithHealth, piece.additionHealthWithSmith(hero));
        }

        // At most one of these rows is added. A weapon whose atks is empty fails the list pattern
        // and goes on to the material tests.
        if (piece is { config.isWeapon: true, atks: [var strike, ..] })
            rows.Add(new(LocalizedUtils.StringForKey("普攻效果"), strike.desc));
        else if (piece.config.isJTXT || piece.config.isCPJTXT)
            rows.Add(new(LocalizedUtils.StringForKey("技能升级材料"), ""));
        else if (piece.config.isBLG)
            rows.Add(new(LocalizedUtils.StringForKey("装备升星材料"), ""));
        propertyList.Fill(rows, static (EquipmentPropertyLabel row, EquipmentDescObj line) =>
            (row.Text, row.countLabel.Text) = (line.title, line.desc));

        void AddShare(string of, string key, double share)
        {
            // The comparison is strict: 0.5 gets no row, 0.6 does. The piece must also have the
            // plain property, so smithing attack is not listed for a piece without attack.
            if (share > SmallestShare && piece.properties.ContainsKey(of))
                rows.Add(new(piece.getPropertyTitle(key), "+" + ObjectConvert.toMPString(share)));
        }
    }

    private void ShowSkills(EquipmentInstance piece)
    {
        var skillList = SkillsOf(piece);
        // Tests weapon before material, in the same order as the branches below, so that the
        // visible page is the one that gets filled.
        type.SelectedPage = piece.config.isWeapon ? "weapon" : piece.isMaterial ? "material" : "equipment";
        if (piece.config.isWeapon)
        {
            skillNode1.levelLabel.Text = LocalizedUtils.Format("等级{0}/{1}", piece.totalSkillLevel, piece.maxTotalSkillLevel);
            skillNode1.list.Fill(skillList, static (ItemSkillCellNode cell, IEquipmentSkillInstance skill) => cell.reload(skill));
        }
        else if (piece.isMaterial)
        {
            skillNode3.descLabel.Text = LocalizedUtils.StringForKey(piece.config.objectConfig?.Desc);
        }
        else
        {
            // Without any skill the level stays blank and the stock sentence is shown. A skill
            // with an empty description keeps its level but gets the same sentence.
            var cap = skillList.FirstOrDefault();
            skillNode2.levelLabel.Text = cap == null ? "" : LocalizedUtils.Format("等级{0}/{1}", cap.level, cap.maxLevel);
            skillNode2.descLabel.Text = cap?.desc is { Length: > 0 } desc ? desc : LocalizedUtils.StringForKey("只是一件平平无奇的装备");
        }
    }

    private sealed record EquipmentDescObj(string title, string desc);
}
