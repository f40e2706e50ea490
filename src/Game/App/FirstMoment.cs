using System.Collections;
using EducationUI;
using Engine.Sound;
using Engine.UI;
using Game.Core;

namespace Game.App;

/// <summary>
/// Reads what the main scene shows and plays in its first moment, one thing a frame, while the loading screen goes on moving. All at once
/// would hold up the picture just when the player is let in.
/// </summary>
internal static class FirstMoment
{
    private static readonly string[] Figures = ["hero1", "eft_hero_2", "eft_skill_16"];

    /// <summary>One of each sheet.</summary>
    private static readonly (string Package, string Item)[] Pictures =
        [("EducationBg1UI", "SceneBg2"), ("EducationBg2UI", "SceneBg"), ("EducationOtherUI", "shadow")];

    public static IEnumerator Read()
    {
        AudioPlayer.PrepareMusic(CommonDefine.EducationBGM);
        foreach (var figure in Figures)
        {
            yield return null;
            CacheManager.AddSkeletonDataAsset(figure);
        }

        foreach (var (package, item) in Pictures)
        {
            yield return null;
            CacheManager.AddPackage(package);
            _ = UIPackages.GetPicture($"ui://{package}/{item}")?.Texture;
        }
    }

    /// <summary>Holds figures and pictures until the main screen has taken them over.</summary>
    public static IEnumerator HandOver()
    {
        while (EducationNode.Instance is not { hadStartBattleOver: true })
            yield return null;
        foreach (var figure in Figures)
            CacheManager.RemoveSkeletonDataAsset(figure);
        foreach (var (package, _) in Pictures)
            CacheManager.RemovePackage(package);
    }
}
