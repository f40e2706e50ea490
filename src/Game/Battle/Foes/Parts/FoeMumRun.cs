namespace Game.Battle;

/// <summary>A mother foe that was hit too often leaves one of her brood where she stood, and runs past her target.</summary>
internal static class FoeMumRun
{
    private const float RunTime = 1;
    private const float HalfLane = 2;

    /// <param name="enemyId">The kind of her brood, which dies with her.</param>
    /// <returns>Seconds that she runs.</returns>
    public static float Begin(Foe mum, int enemyId, float runSpeed)
    {
        var foot = mum.footCenter;
        if (mum.FindKind(enemyId) is { } brood)
            mum.createFoe(brood, foot, avatar: true, FoeAvatarHealthType.HealthRemove);

        var way = runSpeed * RunTime * (foot.X < mum.targetUnit?.footCenter.X ? 1 : -1);
        mum.playRunAnime();
        mum.updateLinearVelocity(runSpeed, mum.getMovePosition(new Vector2(foot.X + way, FloatConvert.toCCRandomMINUS11(HalfLane))));
        return RunTime;
    }
}
