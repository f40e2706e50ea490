namespace Game.Meta;

/// <summary>Sample players have a name, and have answered the questions that the game asks once.</summary>
public sealed class ProfileSample : SampleShare
{
    public override void Grow(SamplePlayer player, EducationData hub)
    {
        hub.udpateUserName(player.Name);
        hub.playerData.hadPopRateWindow = true;
        hub.setHadPopBindRemindWindow();
    }
}
