/*
 * Builds each sentence on demand from the hub's current data, so nothing is cached between reads.
 * Missing data gives zero, an empty name or the current time instead of failing.
 */
namespace Game.Events;

/// <summary>The sentences about what the player has done so far, with the numbers in one colour.</summary>
public sealed class PlayerHistory(EducationData hub, string color)
{
    /// <summary>
    /// Quality ids run one below the stars here: id 4 means five stars.
    /// </summary>
    private const int FiveStars = 4;

    public string Joined
    {
        get
        {
            var day = DataTimeConvert.toLocalDateTime(hub.accountData?.JoinTime ?? NTPManager.Instance.time);
            return StringConvert.colorString(LocalizedUtils.Format("{0}年{1}月{2}日", day.Year, day.Month, day.Day), color);
        }
    }

    /// <summary>
    /// The name is escaped before the colour is added; the other way round, the colour's own markup
    /// would be escaped too.
    /// </summary>
    public string Name => LocalizedUtils.Format(
        "{0}在《Tallowmere》踏上了大侠之路！", StringConvert.colorString(Markup.Escape(hub.playerData?.showName ?? ""), color));

    public string BestStage => Tell("你打到的最高关卡是{0}关，", hub.chapterData?.maxStage ?? 0);

    /// <summary>Each theme of the arena is a trial of its own.</summary>
    public string Arena => Tell("参加了{0}次英雄大会，",
        hub.trialDataRoots.Where(static trial => trial.trialKey == TrialKey.Pvp).Sum(static trial => trial.enterCount));

    /// <summary>
    /// Counts pieces, not kinds. With 12 pieces, 3 of them five-star, both numbers appear; with no
    /// five-star piece the second clause gives way to an exclamation mark.
    /// </summary>
    public string Equipment => Tell("收集了{0}件装备", Pieces.Sum(static kind => kind.instanceCount))
        + (Pieces.Where(static kind => kind.config.quality?.id == FiveStars).Sum(static kind => kind.instanceCount) is > 0 and var best
            ? Tell("，其中有{0}件是五星装备！", best)
            : "！");

    private IEnumerable<EquipmentData> Pieces => hub.equipmentDataRoot?.dataList.Where(static kind => !kind.config.isMaterial) ?? [];

    private string Tell(string sentence, int number) => LocalizedUtils.Format(sentence, IntConvert.colorString(number, color));
}
