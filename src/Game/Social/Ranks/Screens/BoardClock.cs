namespace Game.Social;

/// <summary>How long a board still runs, in words.</summary>
public static class BoardClock
{
    /// <param name="deadline">Unknown or over until the server has told the next one.</param>
    public static string TimeLeft(int deadline) => deadline - NTPManager.Instance.time is > 0 and var left
        ? LocalizedUtils.Format("距离结算剩余:{0}", DateTimeFormatter.Default2Unit.GetFormatString(left))
        : LocalizedUtils.StringForKey("正在对榜，稍候");
}
