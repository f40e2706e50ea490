namespace Game.Core;

/// <summary>The environment of this build, which never changes while the game runs.</summary>
public static partial class EnvUtils
{
    public const ClientEnv env = ClientEnv.Production;

    public static readonly Dictionary<ClientEnv, string> ClientEnvs = new()
    {
        [ClientEnv.Dev] = "dev",
        [ClientEnv.Testing] = "testing",
        [ClientEnv.Preview] = "preview",
        [ClientEnv.Production] = "production",
    };

    /// <summary>The suffix of the names of clan chat rooms.</summary>
    public static string Region { get; set; } = "tw";

    public static string envStr => ClientEnvs[env];

    public static bool IsProduction() => env == ClientEnv.Production;

    public static bool IsDev() => env == ClientEnv.Dev;

    public static bool IsPreview() => env == ClientEnv.Preview;
}
