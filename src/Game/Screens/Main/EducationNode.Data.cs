namespace EducationUI;

/// <summary>Creates the state hub with the main screen, and ends it with it.</summary>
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
