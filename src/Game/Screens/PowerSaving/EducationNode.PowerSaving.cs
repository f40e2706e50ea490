namespace EducationUI;

public partial class EducationNode
{
    public PowerSavingObject? powerSavingObject { get; private set; }

    /// <summary>At once, whatever the player has set.</summary>
    public void enterPowerSavingMode() => powerSavingObject?.enterPrepare();

    private void startPowerSaving()
    {
        powerSavingObject = new PowerSavingObject { mainNode = this };
        powerSavingObject.start();
    }

    private void stopPowerSaving()
    {
        powerSavingObject?.stop();
        powerSavingObject = null;
    }
}
