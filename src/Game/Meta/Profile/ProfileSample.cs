namespace Game.Meta;

/// <summary>Sample players have a name, a portrait and titles, and have answered the game's one-time questions.</summary>
public sealed class ProfileSample : SampleShare
{
    private const int ArenaTitle = 13;
    private const int Portraits = 11;

    private static readonly (int Stage, int Title)[] RoadTitles = [(10, 1), (50, 2), (100, 3), (200, 4)];

    public override void Grow(SamplePlayer player, EducationData hub)
    {
        var profile = hub.playerData;
        hub.udpateUserName(player.Name);
        hub.setHadPopRateWindow();
        hub.setHadPopBindRemindWindow();

        var portrait = profile.avatars[1 + player.Stage / 10 % Portraits]; // each sample player has another portrait
        hub.unlockAvatar(portrait);
        hub.setPlayerAvatar(portrait);
        foreach (var (_, title) in RoadTitles.Where(road => road.Stage <= player.Stage))
        {
            hub.unlockTitle(profile.titles[title], PlayerTitleData.ForEver);
            hub.setPlayerTitle(profile.titles[title]);
        }

        if (player.IsLate)
            hub.unlockTitle(profile.titles[ArenaTitle], 3 * IC.OneDay);
    }
}
