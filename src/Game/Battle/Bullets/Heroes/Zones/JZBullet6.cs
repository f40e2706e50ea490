namespace Game.Battle;

/// <summary>
/// A zone that stays where it was created and strengthens the normal attacks of the hero, and of copies of him, who stand in it.
/// </summary>
public sealed class JZBullet6 : ZoneBullet
{
    private const string Impact = "eft_impact_7";

    private readonly List<Hero> _units = [];

    /// <summary>The layer of foes' bullets: that of the hero's own bullets never touches him.</summary>
    public override UnitLayer originLayer => UnitLayer.FoeBullet;

    public override bool ignoreCheckSourceUnitGroup => true;
    public override string ignoreColliderName => Lowercase.LandBody;

    protected override string UpFigure => "eft_skill_56";
    protected override float _baseWidth => 6.7f;

    protected override DamageType DamageType => DamageType.Multiple;

    protected override bool HitsByTouch => false;

    public override void addDamageUnit(DamageUnitObject parameters)
    {
        if (parameters.unit is not Hero hero || _units.Contains(hero))
            return;

        addEffect(hero);
        _units.Add(hero);
    }

    public override void removeDamageUnit(DamageUnitObject parameters)
    {
        if (parameters.unit is Hero hero && _units.Remove(hero))
            removeEffect(hero);
    }

    public void addEffect(Hero hero)
    {
        hero.addHeroSign(instanceData.signCount);
        hero.setPropertyValue(BattleProperty.NormalDamageRate, bulletConfig.className, instanceData.attackRate + hero.zwjzNormalDamageRate);
        hero.addHurtImpactAnime(Impact);
    }

    public void removeEffect(Hero hero)
    {
        hero.removeHeroSign(instanceData.signCount);
        hero.setPropertyValue(BattleProperty.NormalDamageRate, bulletConfig.className, 0);
        hero.removeHurtImpactAnime(Impact);
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        DrawOn(SortingLayer.Ground);
        HideWithHero(sa, upSa);
        xy = UnderSource;
        Arm();
    }

    protected override void pushExtraParts(bool dispose)
    {
        base.pushExtraParts(dispose);
        foreach (var hero in _units)
        {
            if (hero.active || hero == battleObject.hero)
                removeEffect(hero);
        }

        _units.Clear();
    }
}
