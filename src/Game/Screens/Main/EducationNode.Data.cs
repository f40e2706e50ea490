namespace EducationUI;

/// <summary>The state hub begins and ends with the main screen.</summary>
public partial class EducationNode
{
    private void startData()
    {
        mainData = new EducationData { mainNode = this };
        mainData.changePlayerDataEvent += onChangeUserData;
        mainData.preload();
        SamplePlayer.GrowAwaited(mainData);
    }

    private void startDataOver() => mainData.preloadOver(SettingManager.Instance.firstLogin);

    private void stopData()
    {
        mainData.changePlayerDataEvent -= onChangeUserData;
        mainData.stop();
    }
}
