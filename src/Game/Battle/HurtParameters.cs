namespace Game.Battle;

/// <summary>What kind of hit something is, and where it comes from.</summary>
// TODO: damage
public class HurtParameters
{
    /// <summary>A bit for each <see cref="UnitHurtSource"/>.</summary>
    public int source { get; private set; }

    public virtual void addHurtSource(int src) => source |= 1 << src;
}
