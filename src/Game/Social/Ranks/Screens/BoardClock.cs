namespace Game.Social;

/// <summary>The remaining time of a board as text.</summary>
public static class BoardClock
{
    /// <param name="deadline">0 or past until the server has sent the next one.</param>
    public static string TimeLeft(int deadline) => deadline - NTPManager.Instance.time is > 0 and var left
        ? LocalizedUtils.Format("距离结算剩余:{0}", DateTimeFormatter.Default2Unit.GetFormatString(left))
        : LocalizedUtils.StringForKey("正在对榜，稍候");
}
