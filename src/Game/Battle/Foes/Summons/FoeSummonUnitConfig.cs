namespace Game.Battle;

/// <summary>One summoned foe; the id is that of its kind.</summary>
public sealed partial class FoeSummonUnitConfig : NSConfigObject
{
    [Read] public Vector2 pos { get; private set; }

    [Read] public float time { get; private set; }

    /// <summary>On which side of the target the foe appears, one of <see cref="FoePositionType"/>.</summary>
    [Read] public string type { get; private set; } = FoePositionType.same;

    /// <summary>What <see cref="pos"/> is counted from, one of <see cref="FoeSummonRelativeType"/>.</summary>
    [Read] public string relative { get; private set; } = FoeSummonRelativeType.HeroX;

    [Read] public Vector2 minPos { get; private set; }

    [Read] public Vector2 maxPos { get; private set; }
}
