namespace Game.Core;

/// <summary>Under which names sales and returning players are counted.</summary>
public static class AdjustEventAndroidKey
{
    public static string Revenue => Settings.Text("revenueEventAndroid");
    public static string Retention => Settings.Text("retentionEventAndroid");
}
