using EducationUI;

namespace EquipmentUI;

/// <summary>Under the loadout: what the hero's strength is made of, and how well he masters each kind of weapon.</summary>
// TODO: weapon mastery - the page "weapon": weaponLevelList with a closing row, and the count of scrolls (expJuanCountLabel)
public partial class HeroInfoNode
{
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
        reloadProperty();
    }

    private void reloadProperty() =>
        propertyNodeList.Fill(propertyList, (HeroPropertyLabel row, string key) => row.reload(educationNode, key));
}
