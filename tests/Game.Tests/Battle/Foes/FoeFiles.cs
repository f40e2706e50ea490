using Google.Protobuf;

namespace Game.Tests.Battle;

/// <summary>The files that define foes, with a test's own contents.</summary>
internal static class FoeFiles
{
    /// <param name="properties">The bodies by id.</param>
    /// <param name="foes">The kinds by id.</param>
    /// <param name="basics">Health, defence and reward of the bodies.</param>
    /// <param name="categories">The classes of the foes' states.</param>
    public static void Use(string properties, string foes, string basics = "{}", string categories = "{}")
    {
        var recipes = JsonParser.Default.Parse<FoeCategoryConfigRoot>("{\"config\":" + categories + "}");
        FoePropertyDataHandler.Instance.Use(Read("{\"config\":" + properties + ",\"basic\":" + basics + "}"));
        foreach (var property in FoePropertyDataHandler.Instance.configRoot.configList)
            property.reload(recipes);
        FoeDataHandler.Instance.Use(Read("{\"config\":" + foes + "}"));
        FoeDataHandler.Instance.configRoot.reload(FoePropertyDataHandler.Instance.configRoot);
    }

    private static Dictionary<string, object?> Read(string json) => JsonParse.DeserializeObject(json)!;
}
