namespace Game.Guide;

/// <summary>Fills the placeholders in a text of the tutorial. Unknown ones stay unchanged.</summary>
public static class GuideText
{
    public static string Fill(string text, Dictionary<string, string>? replaceDict = null) =>
        Placeholders(EducationUI.EducationNode.Instance!.mainData).Concat(replaceDict?.Select(static it => (it.Key, it.Value)) ?? [])
            .Aggregate(text, static (line, pair) => line.Replace(pair.Item1, pair.Item2, StringComparison.Ordinal));

    private static IEnumerable<(string, string)> Placeholders(EducationData hub)
    {
        foreach (var (key, value) in GuideDataHandler.IconDictionary)
            yield return (key, key == GuideDataHandler.USERNAMEKEY ? Markup.Escape(hub.playerData.showName) : $"{value}");

        foreach (var resource in ResourceDataHandler.Instance.dataRoot.dataList.Select(static data => data.config))
        {
            yield return (
                $"[Resource_{resource.key}]",
                $"<img src=\"{resource.url}\" height=80% width=80% \\>{StringConvert.colorString(resource.name)}");
        }

        for (var quality = EquipmentQuality.Q1; quality <= EquipmentQuality.Max; quality++)
        {
            var stars = EquipmentQuality.Qualitys[quality];
            yield return ($"[EquipQuality={stars.key}]", $"[color=#{stars.colorString}]");
        }

        yield return ("[/EquipQuality]", "[/color]");
    }
}
