namespace EducationUI;

/// <summary>
/// What belongs to the main screen, in the order in which it begins and ends. Later features may use those before them: all of them
/// <see cref="mainData"/>, units the battle's field. A feature implements its own two in a file of its own.
/// </summary>
public partial class EducationNode
{
    private void StartFeatures()
    {
        initRecycler();
        startData();
        startRedPoint();
        startUI();
        startBattle();
        startUnit();
        startAutoAttack();
        startDataOver();
        startQuitButton();
        startHeart();
    }

    private void StopFeatures()
    {
        stopInGameDownload();
        stopHeart();
        stopQuitButton();
        stopAutoAttack();
        stopUI();
        stopRedPoint();
        stopUnit();
        stopData();
        stopBattle();
        disposeRecycler();
    }
}
