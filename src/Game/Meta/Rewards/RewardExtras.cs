namespace Game.Meta.Rewards;

// TODO: rewards - they have these themselves then, and this goes
internal static class RewardExtras
{
    extension(SimpleRewardConfig one)
    {
        public int rewardId => 0;

        public double count => one.baseCount;

        public void addExtraCount(string key, double cnt, object? source) { }
    }
}
