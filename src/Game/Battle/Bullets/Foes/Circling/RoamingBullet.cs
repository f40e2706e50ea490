namespace Game.Battle;

/// <summary>Flies out from its foe or around it, drawn above the fighters, and hurts at every new touch.</summary>
/// <typeparam name="T">The phases; 0 means that the bullet is not in the field.</typeparam>
public abstract class RoamingBullet<T> : Bullet where T : struct, Enum
{
    public T status
    {
        get => Phase.Current;
        protected set => Phase.Current = value;
    }

    protected override bool playsAtOnce => false;

    protected override FixAngleType Turning => FixAngleType.SkeletonOnlyScaleX;

    protected override DamageType DamageType => DamageType.Multiple;

    protected abstract T FirstPhase { get; }

    protected bool FoeIsThere => instanceData.sourceUnit is { active: true };

    private Phases<T> Phase => field ??= new(EnterPhase, Clock);

    protected abstract void EnterPhase(T phase);

    protected abstract void UpdatePhase(float dt);

    protected override void popNode()
    {
        base.popNode();
        DrawOn(SortingLayer.UnitEffect);
    }

    protected override void popExtraParts()
    {
        base.popExtraParts();
        moveType = UnitMoveType.Speed;
        playAnime(bulletConfig.ani, true);
        status = FirstPhase;
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        UpdatePhase(dt);
    }

    protected override void pushExtraParts(bool dispose)
    {
        Phase.Reset();
        base.pushExtraParts(dispose);
    }

    /// <summary>Leaves the current path for another one.</summary>
    protected void Fly(string path, LocusData? way)
    {
        removeSkillByTag(Tag.Locus);
        startLocus(path, way);
    }

    /// <summary>A path with the shot's speed and range that begins where the bullet is now.</summary>
    protected LocusData WayAroundFoe() => new()
    {
        speed = instanceData.locus?.speed ?? 0,
        startRadian = Vector2Convert.radian(sourceUnit.footCenter, footCenter),
        targetUnit = sourceUnit,
        targetRange = instanceData.locus?.targetRange ?? 0,
    };
}

public enum RoamingStatus
{
    None,

    /// <summary>The bullet flies out.</summary>
    Prepare,

    /// <summary>The bullet circles, waits or bounces.</summary>
    Stay,

    /// <summary>The bullet bounces back the way it came.</summary>
    Back,

    /// <summary>The bullet flies home or fades.</summary>
    StayOver,

    Over,
}
