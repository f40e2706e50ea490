/*
 * Holds a string constant, so that its users share one spelling.
 */
namespace Game.UI;

public static class PopupNotification
{
    public const string OptionUpdate = "OptionUpdate";
}
