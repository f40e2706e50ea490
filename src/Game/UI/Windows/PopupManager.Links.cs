using EducationUI;

namespace Game.UI;

/// <summary>Links that open the game with a certain window.</summary>
public sealed partial class PopupManager
{
    private const string OpenAction = "open";

    /// <summary>The names that a link can have, and their windows: null while the event is closed.</summary>
    internal static readonly IReadOnlyDictionary<string, Func<EducationData, Window?>> Links = new Dictionary<string, Func<EducationData, Window?>>
    {
        ["spring"] = static data => data.hdData7 is { isOpen: true } spring ? new HDCommonWindow(spring) : null,
        ["hd10"] = static data => data.hdData10 is { isOpen: true } dice ? new ZQHDDiceWindow(dice) : null,
        ["chd"] = static data => data.chestHDData1 is { isOpen: true } chests ? new ChestHDWindow(chests) : null,
    };

    /// <summary>Raised when the game was opened by a link.</summary>
    public event Action? urlSchemeEvent;

    public string? startName { get; private set; }

    public string? startAction { get; private set; }

    public string? startModule { get; private set; }

    /// <summary>The address from which the player came.</summary>
    public string? backUrl { get; private set; }

    public Dictionary<string, string>? queryString { get; private set; }

    /// <param name="param">The parameters of the link.</param>
    public void AddURLScheme(Dictionary<string, string> param)
    {
        queryString = param;
        startName = param.GetValueOrDefault("name", "");
        startAction = param.GetValueOrDefault("action", OpenAction);
        startModule = param.GetValueOrDefault("module", "");
        backUrl = Uri.UnescapeDataString(param.GetValueOrDefault("backurl", ""));
        LogUtils.Log($"BackUrl-----{backUrl} ------");
        AddPopupOption(PopupNodeOption.URLScheme);
        urlSchemeEvent?.Invoke();
    }

    /// <summary>Opens the link's window, if it is unlocked for the player.</summary>
    public bool GotoURLScheme()
    {
        RemovePopupOption(PopupNodeOption.URLScheme);
        if (startAction != OpenAction || startModule != "hd"
            || EducationNode.Instance?.mainData is not { unlockSystemDataRoot.hdUnlockData.isUnlock: true } data)
            return false;

        if (!Links.TryGetValue(startName ?? "", out var make))
            return false;

        if (make(data) is { } window)
            return Open(window);

        Toast.Show("活动未开启");
        return false;
    }
}
