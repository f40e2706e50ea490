namespace Game.Battle;

/// <summary>A hit that is being prepared, whether it lands at once or flies as a bullet first.</summary>
public interface IHurtParameters
{
    double attackRate { get; set; }

    /// <param name="src">One of <see cref="UnitHurtSource"/>.</param>
    void addHurtSource(int src);

    /// <param name="src">One of <see cref="UnitHurtType"/>.</param>
    void addHurtType(int src);
}
