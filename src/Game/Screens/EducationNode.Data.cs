using Game.State;

namespace EducationUI;

/// <summary>The state hub begins and ends with the main screen.</summary>
public partial class EducationNode
{
    private void startData()
    {
        mainData = new EducationData { mainNode = this };
        mainData.preload();
    }

    // TODO: loading - whether he plays for the first time since his data came from the server
    private void startDataOver() => mainData.preloadOver(firstLogin: false);

    private void stopData() => mainData.stop();
}
