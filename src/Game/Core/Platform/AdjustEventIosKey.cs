namespace Game.Core;

/// <summary>Under which names sales and returning players are counted on the other kind of phone.</summary>
public static class AdjustEventIosKey
{
    public static string Revenue => Settings.Text("revenueEventIos");
    public static string Retention => Settings.Text("retentionEventIos");
}
