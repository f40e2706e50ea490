using EducationUI;

namespace EquipmentUI;

/// <summary>One property of the hero in the running battle, kept up to date.</summary>
public partial class HeroPropertyLabel
{
    public string propertyType { get; private set; } = "";

    public void reload(EducationNode educationNode, string propertyType)
    {
        Scope.Renew(educationNode);
        this.propertyType = propertyType;
        Icon = BattleProperty.getProperyIcon(propertyType);
        Text = propertyType switch
        {
            BattleProperty.Attack => LocalizedUtils.StringForKey("总攻击力"),
            BattleProperty.Health => LocalizedUtils.StringForKey("总体力"),
            _ => BattleProperty.getPropertyName(propertyType),
        };
        countLabel.Text = "";
        if (educationNode.battleObject?.hero is not { } hero)
            return;

        Scope.Listen(hero, it =>
        {
            it.changePropertyEvent += (key, _, _) => onPropertyChange(hero, key);
            it.changePropertyUIEvent += key => onPropertyChange(hero, key);
        });
        onPropertyChange(hero, propertyType);
    }

    private void onPropertyChange(Hero hero, string key)
    {
        if (key == propertyType || (propertyType, key) is ("attack", "attackRate" or "independentAttackRate")
            or ("health", "healthRate" or "independentHealthRate") or ("dodge", "minDodge") or ("critChance", "minCritChance"))
            countLabel.Text = getValueString(hero);
    }

    private string getValueString(Hero hero) => propertyType switch
    {
        "attack" => ObjectConvert.toMPString(hero.ins.attack),
        "health" => ObjectConvert.toMPString(hero.ins.maxHealth),
        "dodge" => LongConvert.rateString(Math.Max(hero.minDodge, hero.dodge)),
        "critChance" => LongConvert.rateString(hero.finalCritChance),
        "trainingAttack" or "trainingHealth" or "equipmentAttack" or "equipmentHealth" or "vanityAttack" or "vanityHealth"
            or "weaponExpAttack" => ObjectConvert.toMPString(hero.getProperty(propertyType)),
        _ => LongConvert.rateString(hero.getProperty(propertyType)),
    };
}
