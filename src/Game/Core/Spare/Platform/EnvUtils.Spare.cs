namespace Game.Core;

partial class EnvUtils
{
    public const string PreviewVersion = "1";

    public static bool isChinaUser { get; set; }

    public static bool IsTesting() => env == ClientEnv.Testing;
}
