/*
 * Lets code read the tables of any mode without knowing the chapter type that
 * SimpleChapterConfigRoot is built with.
 */
namespace Game.Data;

/// <summary>The tables that all chapters of a mode share.</summary>
public interface ISimpleChapterConfigRoot
{
    int maxChapter { get; }

    Dictionary<int, ChapterWaveConfig> wave { get; set; }

    Dictionary<int, ChapterGroupConfig> group { get; set; }

    Dictionary<int, ChapterTimelineConfig> timeline { get; set; }

    Dictionary<int, ChapterPointConfig> point { get; set; }

    Dictionary<int, ChapterShapeConfig> shape { get; set; }

    Dictionary<int, ChapterTeamConfig> team { get; set; }

    /// <summary>
    /// The implementer sorts this and the lists below by startWave, so a list that replaces one
    /// should keep that order.
    /// </summary>
    List<ChapterTimelineSegConfig> timelineSeg { get; set; }

    List<ChapterWeaponRequireConfig> weaponRequire { get; set; }

    List<ChapterWeaponRequireConfig> minionRequire { get; set; }

    List<ChapterDifficultyConfig> difficulty { get; set; }

    List<ChapterBgConfig> bg { get; set; }
}
