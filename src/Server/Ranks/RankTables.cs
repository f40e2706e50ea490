using Game.Battle;
using Game.Events;
using Game.Social;

namespace Server;

/// <summary>The main boards' rewards and the arena's themes. Shared by all calls, so they must not be changed.</summary>
public sealed class RankTables(RankConfigRoot boards, PTTConfigRoot themes)
{
    /// <summary>By the type of a board.</summary>
    public IReadOnlyDictionary<int, RankGetRuleModel> Rules { get; } =
        boards.configList.ToDictionary(board => board.type, board => board.ToModel());

    internal int ThemeOf(int period) => themes.ThemeOf(period)?.id ?? 0;

    internal List<ChapterPvpTierConfig> TiersOf(int period) => themes.ThemeOf(period)?.pvpTiers ?? [];

    internal int TierOf(int period, double score) => Math.Max(0, TiersOf(period).FindLastIndex(tier => tier.min <= score));

    /// <summary>Whether the score is above the highest tier of the theme.</summary>
    internal bool IsBeyondTiers(int period, double score) => TiersOf(period) is [.., var highest] && score >= highest.max;

    internal RankGetRewardModel Pay(int type, int period, Place place)
    {
        var (rules, theme) = (Rules[type], ThemeOf(period));
        return new RankGetRewardModel
        {
            Type = type,
            Ptt = new RankGetPttModel { PttId = theme, Period = period },
            Rewards = { rules.ForTiers(theme).ElementAtOrDefault(TierOf(period, place.Count))?.Rewards ?? [] },
            Rewards1 = { rules.ForPlaces(theme).FirstOrDefault(rule => rule.HoldsPlace(place.No))?.Rewards ?? [] },
        };
    }
}
