namespace Game.Core;

/// <summary>Keys under which purchases and returning players are counted on Android.</summary>
public static class AdjustEventAndroidKey
{
    public static string Revenue => Settings.Text("revenueEventAndroid");
    public static string Retention => Settings.Text("retentionEventAndroid");
}
