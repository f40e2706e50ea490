/*
 * Fills the property rows, the weapon rows and the labels from the player's data. reload attaches
 * the events and then draws the lists and the loan once; later each event redraws only its own
 * part. The property rows follow their values by themselves but bind to the hero of the battle at
 * hand, so startMainBattleEndEvent fills them anew.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>The panel below the loadout: the hero's properties by source, and his level in each weapon type.</summary>
public partial class HeroInfoNode
{
    /// <summary>
    /// The order here is the order of the rows. HeroPropertyText formats a key that it does not
    /// name as a rate.
    /// </summary>
    private static readonly string[] propertyList =
    [
        "attack", "health", "trainingAttack", "trainingHealth", "equipmentAttack", "equipmentHealth", "mindAttackRate",
        "mindHealthRate", "bookAttackRate", "bookHealthRate", "vanityAttack", "vanityHealth", "weaponExpAttack", "critChance",
        "critDamageRate", "skillDamageRate", "hitFlyDamage", "dodge",
    ];

    private EducationNode educationNode = null!;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        Scope.Listen(educationNode.mainData, it =>
        {
            it.resetEquipmentAction += _ => reloadProperty();
            it.resetEquipment3Action += _ => reloadProperty();
        });
        Scope.Listen(educationNode, it => it.startMainBattleEndEvent += reloadProperty);
        Scope.Listen(educationNode.mainData.heroData, it => it.LoanChanged += ShowLoan);
        Scope.BindResource(Resource.WeaponExpJuan, reloadWeaponExpJuan);
        Scope.BindBadges(
            (educationNode.mainData.weaponDataRoot?.dataList ?? []).Select(static weapon => RedPointKey.WeaponLevel + weapon.id),
            weaponTabBtn.redPointStatus);
        reloadProperty();
        ShowLoan();
        FillWeaponLevels();
    }

    private void FillWeaponLevels()
    {
        // The null at the end stands for the closing row: five weapons give six rows, with index 5
        // as MoreWeaponLevelCellNode. ChooseItem decides by the same null, so a
        // WeaponLevelCellNode is never given one.
        List<WeaponData?> rows = [.. educationNode.mainData.weaponDataRoot?.dataList ?? [], null];
        weaponLevelList.ChooseItem = index => rows[index] == null ? MoreWeaponLevelCellNode.URL : WeaponLevelCellNode.URL;
        weaponLevelList.Fill(rows, (UIComponent row, WeaponData? weapon) =>
        {
            (row as WeaponLevelCellNode)?.reload(educationNode, weapon!);
            (row as MoreWeaponLevelCellNode)?.reload(educationNode);
        });
    }

    private void reloadWeaponExpJuan() =>
        expJuanCountLabel.Text = ObjectConvert.toMPString(educationNode.mainData.resourceShowCount(Resource.WeaponExpJuan));

    private void ShowLoan() => loanLabel.Text = educationNode.mainData.heroData.Loan is { } loan
        ? LocalizedUtils.Format("借来的装备先放下，上路再穿，还剩{0}关", loan.Waves)
        : "";

    private void reloadProperty()
    {
        // Both kinds of row must be a HeroPropertyText, because Fill hands them over as that type.
        propertyNodeList.ChooseItem = static index =>
            propertyList[index] is BattleProperty.Attack or BattleProperty.Health ? HeroStrengthLabel.URL : HeroPropertyLabel.URL;
        propertyNodeList.Fill(propertyList, (HeroPropertyText row, string key) => row.reload(educationNode, key));
    }
}
