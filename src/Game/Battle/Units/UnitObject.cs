namespace Game.Battle;

/// <summary>Something that a unit has for as long as it is on the field: it starts, runs and stops with it.</summary>
public class UnitObject
{
    /// <summary>Set before <see cref="start"/>.</summary>
    public Unit unit { get; set; } = null!;

    public virtual void start() { }

    public virtual void update(float dt) { }

    public virtual void stop() { }
}
