using System.Collections;
using System.Globalization;
using EducationUI;

namespace Game.App;

/// <summary>
/// Loads everything that the main scene shows first in the background, so that it appears without a delay. This differs from player to player,
/// so each visit stores the list for the next one.
/// </summary>
internal static class FirstMoment
{
    private const string NoteKey = "firstMoment";

    /// <summary>The list for a new player. "CommonUI/0" is an atlas, any other name a figure.</summary>
    private const string Usual =
        "hero1 eft_hero_2 eft_skill_16 room1 CommonUI/0 CommonUI/1 CommonUI/2 CommonUI/3 CommonUI/4 CommonUI/5 CommonUI/6 CommonUI/7 ButtonUI/0 " +
        "EducationUI/0 EducationUI/2 EducationUI/3 EquipmentSkillUI/0 EquipmentSkillUI/5 EducationBg1UI/0 EducationBg1UI/1 EducationBg1UI/2 " +
        "EducationOtherUI/0 GameIntroduceUI/0";

    private static readonly List<PendingOperation> Reading = [];
    private static readonly HashSet<string> Figures = [];
    private static readonly HashSet<string> Packages = [];
    private static PerRun<bool> hasBegun;

    /// <summary>What the last visit has noted.</summary>
    public static string Note => UserDefaults.StringFromUserDefaults(NoteKey) is { Length: > 0 } note ? note : Usual;

    /// <summary>Starts loading. Further calls do nothing.</summary>
    /// <param name="note">For when modules can't be asked, see <see cref="ReadingThread"/>.</param>
    public static void Begin(string? note = null)
    {
        if (hasBegun.Value)
            return;

        hasBegun.Value = true;
        Reading.Clear();
        Figures.Clear();
        Packages.Clear();
        foreach (var name in (note ?? Note).Split(' '))
        {
            if (name.Split('/') is [var package, var sheet])
                ReadSheet(package, int.TryParse(sheet, CultureInfo.InvariantCulture, out var number) ? number : 0);
            else
                ReadFigure(name);
        }

        ReadSheet("LoadingUI", 0);
    }

    /// <summary>Ends when everything is loaded.</summary>
    public static IEnumerator Read()
    {
        Begin();
        foreach (var file in Reading.ToArray())
            yield return file;
        Reading.Clear();
    }

    /// <summary>Keeps figures and pictures in memory until the main screen uses them.</summary>
    public static IEnumerator HandOver()
    {
        while (EducationNode.Instance is not { hadStartBattleOver: true })
            yield return null;
        do
            yield return null;
        while (UIPackages.MissedPicture);
        var seen = UIPackages.DrawnSheets.Select(static drawn => $"{drawn.Package}/{drawn.Sheet}").ToList();
        LetGo(); // releases what was loaded ahead but not needed
        if (seen.Count > 0) // a capture draws few frames, and may have shown nothing
            UserDefaults.SetStringToUserDefaults(string.Join(' ', seen.Concat(CacheManager.FiguresInUse)), NoteKey);
    }

    /// <summary>Called when the files have changed.</summary>
    public static IEnumerator Forget()
    {
        if (!hasBegun.Value)
            yield break;

        yield return Read();
        LetGo();
    }

    private static void ReadSheet(string package, int sheet)
    {
        if (Packages.Add(package))
            CacheManager.AddPackage(package);
        if (UIPackages.DecodeAhead(package, sheet) is { } decoding)
            Reading.Add(decoding);
    }

    private static void ReadFigure(string name)
    {
        var reading = CacheUtils.Instance.ReadSkeletonAhead(name);
        reading.WhenDone(() => CacheManager.AddSkeletonDataAsset(name));
        Figures.Add(name);
        Reading.Add(reading);
    }

    private static void LetGo()
    {
        hasBegun.Value = false;
        foreach (var figure in Figures)
            CacheManager.RemoveSkeletonDataAsset(figure);
        foreach (var package in Packages)
            CacheManager.RemovePackage(package);
    }
}
