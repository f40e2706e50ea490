namespace Game.Data;

public sealed class PackDataHandler : SimpleDataHandler<PackConfig, PackData, PackDataHandler>
{
    public override string module => "pack";

    /// <summary>Saves a copy, which another thread writes while the pack goes on changing.</summary>
    public override void SaveUserData()
    {
        if (_tableName != null)
            DatabaseManager.Instance.SetPrivate(_tableName, (_userData ?? []).ToDictionary(static pair => pair.Key, static pair => Copy(pair.Value)));
    }

    private static object? Copy(object? saved) => saved is Dictionary<string, string> texts ? new Dictionary<string, string>(texts) : saved;
}
