namespace Game.Battle;

/// <summary>A hit in preparation. It may take place at once, or be carried by a bullet first.</summary>
public interface IHurtParameters
{
    double attackRate { get; set; }

    /// <param name="src">One of <see cref="UnitHurtSource"/>.</param>
    void addHurtSource(UnitHurtSource src);

    /// <param name="src">One of <see cref="UnitHurtType"/>.</param>
    void addHurtType(UnitHurtType src);
}
