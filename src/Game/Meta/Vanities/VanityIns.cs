/*
 * Applies a costume to a hero in battle and takes it back. startWithUnit binds the two and applies
 * both effects; from then on, equipping or unequipping re-evaluates only the skills, while the
 * properties follow a change of weapon only through a call of changeProperty. existProperty and
 * existCap remember what is applied, so a call that changes nothing returns early, and stop undoes
 * both.
 */
namespace Game.Meta;

/// <summary>
/// A costume in battle. While the hero holds a weapon that it is for, it raises his properties
/// and, if worn, gives him its skills.
/// </summary>
public sealed class VanityIns : IHeroGain
{
    public Hero hero { get; private set; } = null!;

    public VanityData data { get; private set; } = null!;

    public bool existCap { get; private set; }

    public bool existProperty { get; private set; }

    /// <summary>The skin that the costume adds to the hero.</summary>
    public SkinIns? skinIns { get; set; }

    public VanityConfig config => data.config;

    public string key => $"vanity{data.id}";

    private bool Works => config.FitsAllWeapons || hero.hasWeapon(config.weaponType);

    public void startWithUnit(Hero hero, VanityData data)
    {
        (this.hero, this.data) = (hero, data);
        data.equipEvent += changeCap;
        data.unequipEvent += changeCap;
        changeProperty();
        changeCap();
    }

    public void stop()
    {
        // The costume's data holds these handlers; left attached, a later equip could start the
        // skills again on a stopped hero.
        data.equipEvent -= changeCap;
        data.unequipEvent -= changeCap;
        GiveProperties(false);
        RunCap(false);
    }

    public void changeProperty() => GiveProperties(Works);

    /// <summary>
    /// The data sets equiped before it raises either event, so this reads the new state.
    /// </summary>
    public void changeCap() => RunCap(Works && data is { equiped: true, alreadyOwned: true });

    private void GiveProperties(bool give)
    {
        if (existProperty == give)
            return;

        existProperty = give;
        foreach (var (property, value) in config.Bonuses)
        {
            // Attack and health go to properties of their own: an Attack bonus of 10 is set as
            // VanityAttack 10.
            var fed = property switch
            {
                BattleProperty.Attack => BattleProperty.VanityAttack,
                BattleProperty.Health => BattleProperty.VanityHealth,
                _ => property,
            };
            hero.setPropertyValue(fed, key, give ? value : 0, source: BattlePropertySource.Education);
        }
    }

    private void RunCap(bool run)
    {
        // Without a linked skill, existCap stays false even while the costume is worn.
        if (existCap == run || config.cap == null)
            return;

        existCap = run;
        foreach (var cap in config.Caps)
            RunCap(cap, run);
    }

    private void RunCap(VanityCapConfig cap, bool run)
    {
        var tag = $"VanityCap{cap.id}";
        if (!run || cap.className is not { } className)
        {
            hero.removeSkillByTag(tag);
            return;
        }

        hero.triggerSkillInterval(className, tag, needReset: true, new() { ["vanityIns"] = this, ["cap"] = cap });
    }
}
