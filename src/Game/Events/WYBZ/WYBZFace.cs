namespace Game.Events;

/// <summary>The name and the picture of a stage pass. Its slogan is in the layout, on its page of <c>WYBZNode.type</c>.</summary>
/// <param name="Name">Source text that is translated when shown.</param>
public sealed record WYBZFace(string Module, string Name)
{
    /// <summary>The package with the eleven pictures, which is loaded only with the pass window.</summary>
    public const string Package = "WYBZUI";

    /// <summary>The passes in the order of their stages.</summary>
    public static IReadOnlyList<WYBZFace> All { get; } =
    [
        new("tjbz", "小铁匠的支援"), new("wybz", "望月宝藏"), new("lybz", "揽月宝藏"), new("yybz", "咏月宝藏"),
        new("qybz", "祈月宝藏"), new("yingyuebz", "映月宝藏"), new("xybz", "寻月宝藏"), new("zybz", "逐月宝藏"),
        new("pxbz", "破晓宝藏"), new("zrbz", "追日宝藏"), new("ddbz", "登顶宝藏"),
    ];

    /// <summary>The lock that its paid tracks open, also their icon as a reward.</summary>
    public string Lock => $"ui://CommonUI/Pass{All.Index().First(entry => entry.Item == this).Index + 1}";

    public string Picture => $"ui://{Package}/{Module}";

    public static WYBZFace Of(string module) => All.First(face => face.Module == module);
}
