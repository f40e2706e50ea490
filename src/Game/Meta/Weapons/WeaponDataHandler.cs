namespace Game.Meta;

/// <summary>The four kinds of weapons: their skills, and how well the hero knows them.</summary>
public sealed class WeaponDataHandler : SimpleDataHandler<WeaponConfigRoot, WeaponDataRoot, WeaponDataHandler>
{
    public override string module => "weapon";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}
