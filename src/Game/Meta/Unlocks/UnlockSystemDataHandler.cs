namespace Game.Meta;

/// <summary>Loads and holds which features are unlocked.</summary>
public sealed class UnlockSystemDataHandler
    : SimpleDataHandler<UnlockSystemConfigRoot, UnlockSystemDataRoot, UnlockSystemDataHandler>
{
    public override string module => "unlockSystem";

    public override HandleDataType handleDataType => HandleDataType.PackToSvr;

    /// <returns>Null for an unknown id.</returns>
    public static UnlockSystemData? Find(int id) => Instance.dataRoot?.getData(id);
}

public sealed class UnlockSystemConfigRoot : SimpleConfigRoot<UnlockSystemConfig>;
