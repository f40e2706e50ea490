namespace Game.Meta;

/// <summary>Loads and holds the four weapon types, and the player's level in each.</summary>
public sealed class WeaponDataHandler : SimpleDataHandler<WeaponConfigRoot, WeaponDataRoot, WeaponDataHandler>
{
    public override string module => "weapon";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;
}

public sealed class WeaponDataRoot : SimpleDataRoot<WeaponConfig, WeaponData, WeaponConfigRoot>;
