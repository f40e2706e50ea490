using Game.Core;
using Game.State;

namespace Benchmarks;

/// <summary>Opens the letters that a player has got in a season many times, each time for another player with an empty album.</summary>
internal sealed class StickerSeasons
{
    private const int Albums = 1000;

    /// <summary>How many letters of each kind he had opened by the end of each day.</summary>
    private readonly List<(int Day, Dictionary<int, int> Opened)> days = [];

    public void Note(EducationData hub, int day) => days.Add((day, new(hub.chestDataRoot.drawCount)));

    /// <returns>The day on which half of the albums that get full are so, and how many do.</returns>
    public string Judge(EducationData hub)
    {
        var full = Enumerable.Range(0, Albums).Select(_ => DayOfLastSticker(hub)).Where(static day => day > 0).Order().ToList();
        return full.Count == 0 ? "never" : $"{full[full.Count / 2]} ({full.Count * 100 / Albums} % of all albums)";
    }

    private int DayOfLastSticker(EducationData hub)
    {
        hub.stickerDataRoot!.reloadByConfig(hub.stickerConfigRoot); // draws his colour
        var (album, before) = (new HashSet<int>(), new Dictionary<int, int>());
        foreach (var (day, opened) in days)
        {
            foreach (var letter in hub.chestConfigRoot.configList.Where(static chest => chest.id is >= 9000 and <= 9999))
            {
                for (var left = opened.GetValueOrDefault(letter.id) - before.GetValueOrDefault(letter.id); left > 0; left--)
                    album.UnionWith(hub.getRewardByChest(letter).Select(static sticker => sticker.rewardId));
            }

            if (album.Count == hub.stickerDataRoot.totalStickerCount)
                return day;
            before = opened;
        }

        return 0;
    }
}
