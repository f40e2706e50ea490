namespace Game.Core;

/// <summary>Keys under which purchases and returning players are counted on iOS.</summary>
public static class AdjustEventIosKey
{
    public static string Revenue => Settings.Text("revenueEventIos");
    public static string Retention => Settings.Text("retentionEventIos");
}
