namespace Bake.Checks;

/// <summary>Pictures, figures, sounds and classes that configuration names exist, in all modules.</summary>
internal sealed class NameRules : ContentRules
{
    /// <summary>What a live event has by the number in its "bannerBg".</summary>
    private static readonly string[] EventPictures = ["ui://HDCommonUI/Banner", "ui://HDCommonUI/Bg", "ui://EventIconUI/Emblem"];

    /// <summary>Tables whose rows have a picture each: the number at the path completes its name.</summary>
    private static readonly (string Path, string Picture)[] Icons =
    [
        ("equipment.cap.*.iconId", "ui://EducationUI/EquipmentCap"),
        ("vanity.cap.*.iconId", "ui://EducationUI/VanityCap"),
        ("equipment.atk.?", "ui://EducationUI/equipmentAtk"),
        ("ability.config.?", "ui://TrialUI/AbilityIcon"),
        ("buff.config.?", "ui://TrialUI/BuffIcon"),
        ("battleAds.config.?", "ui://BattleAdsUI/AdsIcon"),
    ];

    protected override void Check()
    {
        var figures = Tables.Folder.Figures().ToHashSet();
        var sounds = Tables.Folder.Sounds().ToHashSet();

        foreach (var (key, at) in Tables.Everything.Where(entry => entry.At.IsText && (entry.At.AsText() != "" || entry.Name is "sa" or "prepareSa")))
        {
            var name = at.AsText();
            if (name.StartsWith("ui://") && !Tables.HasPicture(name))
                Refuse(at, $"nobody has drawn {name}");
            else if (key is "sa" or "prepareSa" && !figures.Contains(name))
                Refuse(at, $"there is no figure '{name}'");
            else if (key is "music" or "sound" && !sounds.Contains(name))
                Refuse(at, $"there is no sound '{name}'");
            else if (key is "class" or "className")
                Class<object>(name, at);
        }

        foreach (var (path, picture) in Icons.Where(_ => Tables.AreWhole))
            NeedPictures(path, picture);
        NeedPictures("object.config.*.url"); // also of rows that are not written but follow from other tables
        foreach (var place in Tables.Everything.Where(entry => entry.Name == "bg" && entry.At.IsList).SelectMany(entry => entry.At.Items))
        {
            if (place["id"] is { } id && !Tables.HasPicture($"ui://EducationBg{id.AsWhole()}UI/GroundBg"))
                Refuse(id, $"nobody has drawn the place EducationBg{id.AsWhole()}UI");
        }

        foreach (var (_, at) in Tables.Everything.Where(entry => entry.Name == "bannerBg"))
        {
            foreach (var missing in EventPictures.Select(picture => picture + at.AsWhole()).Where(picture => !Tables.HasPicture(picture)))
                Refuse(at, $"nobody has drawn {missing}");
        }
    }
}
