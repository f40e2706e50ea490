/*
 * Shows one property of the battle's hero as text and redraws it on change. reload binds the row
 * to a key and to the hero of that moment, then calls onPropertyChange with the row's own key to
 * draw the first value. Later events take the same path, where keys that do not concern the row
 * are dropped. HeroPropertyLabel adds the text field and the colour.
 */
using EducationUI;

namespace EquipmentUI;

/// <summary>One property of the hero in the running battle, kept up to date.</summary>
public abstract class HeroPropertyText : Label
{
    public string propertyType { get; private set; } = "";

    protected abstract TextField Count { get; }

    public virtual void reload(EducationNode educationNode, string propertyType)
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
        // Without a hero the method ends below, and a reused row must not keep its old value.
        Count.Text = "";
        if (educationNode.battleObject?.hero is not { } hero)
            return;

        Scope.Listen(hero, it =>
        {
            it.changePropertyEvent += (key, _, _) => onPropertyChange(hero, key);
            it.changePropertyUIEvent += key => onPropertyChange(hero, key);
        });
        onPropertyChange(hero, propertyType);
    }

    protected virtual void Show(Hero hero) => Count.Text = getValueString(hero);

    private void onPropertyChange(Hero hero, string key)
    {
        // Some values depend on further keys: the attack row also redraws for attackRate, and the
        // dodge row for minDodge.
        if (key == propertyType || (propertyType, key) is ("attack", "attackRate" or "independentAttackRate")
            or ("health", "healthRate" or "independentHealthRate") or ("dodge", "minDodge") or ("critChance", "minCritChance"))
            Show(hero);
    }

    /// <summary>
    /// A key not named here is shown as a rate, so a new amount needs its own entry. Dodge is the
    /// higher of two values: 0.05 with a minimum of 0.2 shows 0.2.
    /// </summary>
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

/// <summary>A row of the list. If the property is a source of attack or health, the row has that source's colour in the bars.</summary>
public sealed partial class HeroPropertyLabel : HeroPropertyText
{
    protected override TextField Count => countLabel;

    public override void reload(EducationNode educationNode, string propertyType)
    {
        // FindIndex gives -1 for a property that is no source, which makes page 0; the first
        // source is page 1.
        source.SelectedIndex = 1 + Array.FindIndex(HeroStrengthLabel.Sources, it => it.Attack == propertyType || it.Health == propertyType);
        base.reload(educationNode, propertyType);
    }
}
