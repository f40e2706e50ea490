namespace Game.UI;

/// <summary>The buttons of an alert.</summary>
public enum SimpleAlertWindowType
{
    OnlyOkBtn,

    /// <summary>Confirm and cancel.</summary>
    ConfirmBtn,

    /// <summary>Only the button in the corner, which confirms.</summary>
    NoBtn,
    ThreeBtn,

    /// <summary>Confirm, and the button in the corner, which only closes.</summary>
    CloseBtn,
}
