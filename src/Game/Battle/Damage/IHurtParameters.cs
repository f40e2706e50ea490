namespace Game.Battle;

/// <summary>A hit in preparation. It may take place at once, or be carried by a bullet first.</summary>
public interface IHurtParameters
{
    double attackRate { get; set; }

    void addHurtSource(UnitHurtSource src);

    void addHurtType(UnitHurtType src);
}
