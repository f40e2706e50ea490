namespace Game.Battle;

/// <summary>Something that the hero wears.</summary>
/// <param name="config">What it looks like.</param>
/// <param name="type">The place of equipment that it dresses; 0 also for his bare self.</param>
/// <param name="priority">One of <see cref="SkinPriority"/>.</param>
public sealed class SkinIns(SkinConfig config, int type, int priority)
{
    /// <summary>The whole body.</summary>
    public const int BodyType = 100;

    public const int WeaponType = 0;

    public SkinConfig config { get; } = config;

    public int type { get; } = type;

    public int priority { get; } = priority;
}
