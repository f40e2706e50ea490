namespace Game.Battle;

/// <summary>Something short-lived that a weapon skill places in the field. It lasts as long as its animation.</summary>
public class EquipmentSkillObject : UnitObject
{
    private static readonly IgnoreObject AnyFoe = new(ignoreCanBeFind: true, ignoreCanBeAttack: true);

    private readonly PhaseClock clock = new();
    private SkeletonAnimation? _eftSa;

    public Hero hero => (Hero)unit;

    public EquipmentSkill skill { get; set; } = null!;

    public EquipmentSkillConfig config => skill.skillIns.config;

    /// <summary>A bullet that is never fired: it carries what books and caps add to the object, such as a stun or its size.</summary>
    public BulletInstanceData instanceData { get; set; } = null!;

    public Vector2 targetVec { get; init; }

    public bool deleteLater { get; protected set; }

    protected float Range => config.range * instanceData.scale;

    public override void update(float dt) => deleteLater |= clock.Passed(dt);

    public override void stop() => INodeChild.removeFromParent(ref _eftSa);

    public UnitHurtParameters getHurtParameters() => skill.getHurtParameters();

    public void changeHealthWithTarget(Foe target)
    {
        var hit = getHurtParameters();
        hit.triggerNegative = false;
        hit.targetUnit = target;
        hit.change = -hero.ins.realAttack * hit.attackRate;
        hit.hurt();
        triggerTargetHitflyStun(target);
    }

    public void triggerTargetHitflyStun(Unit unit)
    {
        if (instanceData.stunTime > 0 && unit is Foe { group: UnitGroup.Foe } foe)
            foe.StunNowOrOnLanding(instanceData.stunTime);
    }

    /// <param name="side">Multiplies the hero's facing.</param>
    protected SkeletonAnimation? Play(string figure, string animation, string layer, float size, float side = 1)
    {
        if ((_eftSa = hero.AddEffect(figure, layer, targetVec)) is not { } effect)
            return null;

        effect.zOrder = 100;
        (effect.scaleX, effect.scaleY) = (hero.scaleX * side * size, size);
        clock.Length = SkeletonAnimation.SetAnimation(effect, animation);
        return effect;
    }

    /// <summary>Hits every foe in the cone in front of the hero.</summary>
    protected void HitCone()
    {
        // A copy, because the hero reuses the list and a hit can start another search.
        foreach (var foe in hero.findFrontRadianTarget(Range, float.DegreesToRadians(config.angle), AnyFoe).ToArray())
            changeHealthWithTarget(foe);
    }
}
