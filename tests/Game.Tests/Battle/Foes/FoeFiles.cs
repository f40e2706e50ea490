using Google.Protobuf;

namespace Game.Tests.Battle;

/// <summary>The three files that make up foes, as a test writes them.</summary>
internal static class FoeFiles
{
    /// <param name="properties">The bodies by id.</param>
    /// <param name="foes">The kinds by id.</param>
    /// <param name="basics">What the bodies are worth.</param>
    /// <param name="categories">The classes that play the foes' roles.</param>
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
