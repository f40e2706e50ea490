using System.Collections;
using EducationUI;
using Engine.Sound;

namespace Game.App;

/// <summary>
/// Reads what the main scene shows and plays in its first moment, all of it beside the game: the loading screen goes on moving, and nothing
/// holds up the picture when the player is let in.
/// </summary>
internal static class FirstMoment
{
    private static readonly string[] Figures = ["hero1", "eft_hero_2", "eft_skill_16"];

    private static readonly string[] Packages =
        ["CommonUI", "ButtonUI", "EducationUI", "EquipmentSkillUI", "EducationBg1UI", "EducationBg2UI", "EducationOtherUI"];

    public static IEnumerator Read()
    {
        List<PendingOperation> reading =
            [AudioPlayer.PrepareMusic(CommonDefine.EducationBGM), .. Figures.Select(CacheUtils.Instance.ReadSkeletonAhead)];
        foreach (var package in Packages)
        {
            CacheManager.AddPackage(package);
            reading.AddRange(UIPackages.DecodeAhead(package));
        }

        foreach (var file in reading)
            yield return file;
        foreach (var figure in Figures)
            CacheManager.AddSkeletonDataAsset(figure);
    }

    /// <summary>Holds figures and pictures until the main screen has taken them over.</summary>
    public static IEnumerator HandOver()
    {
        while (EducationNode.Instance is not { hadStartBattleOver: true })
            yield return null;
        foreach (var figure in Figures)
            CacheManager.RemoveSkeletonDataAsset(figure);
        foreach (var package in Packages)
            CacheManager.RemovePackage(package);
    }
}
