/*
 * Creates the main screen's power saving, starts it, and leaves its end to the node's Scope.
 */
namespace EducationUI;

public partial class EducationNode
{
    public PowerSavingObject? powerSavingObject { get; private set; }

    /// <summary>Starts power saving at once, whatever the player's settings.</summary>
    public void enterPowerSavingMode() => powerSavingObject?.enterPrepare();

    private void startPowerSaving()
    {
        powerSavingObject = new PowerSavingObject { mainNode = this };
        powerSavingObject.start();
        Scope.Defer(() => powerSavingObject = null);
        // The delegate is bound to the object here, so it still reaches it once the property is
        // null.
        Scope.Defer(powerSavingObject.stop);
    }
}
