using EducationUI;

namespace Game.UI;

/// <summary>Links that open the game with a certain window.</summary>
public sealed partial class PopupManager
{
    private const string OpenAction = "open";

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

        return startName switch
        {
            "spring" when data.hdData7 is { isOpen: true } spring => Open(new HDCommonWindow(spring)),
            "hd10" when data.hdData10 is { isOpen: true } dice => Open(new ZQHDDiceWindow(dice)),
            "chd" when data.chestHDData1 is { isOpen: true } chests => Open(new ChestHDWindow(chests)),
            _ => false,
        };
    }
}
