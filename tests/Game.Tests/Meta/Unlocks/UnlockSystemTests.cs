namespace Game.Tests.Meta;

public sealed class UnlockSystemTests : GameTest
{
    /// <summary>Without its row, a feature's button would stay away without a word.</summary>
    [Fact]
    public void Every_feature_that_can_be_unlocked_has_its_row()
    {
        var unlocks = SamplePlayer.New.LoadHub().unlockSystemDataRoot;

        Assert.Empty(typeof(UnlockSystemDataRoot).GetProperties()
            .Where(feature => feature.PropertyType == typeof(UnlockSystemData) && feature.GetValue(unlocks) == null)
            .Select(static feature => feature.Name));
    }
}
