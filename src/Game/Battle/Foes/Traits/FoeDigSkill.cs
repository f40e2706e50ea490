namespace Game.Battle;

/// <summary>The trail of earth behind a foe that digs. Its states tell how far it has come.</summary>
public sealed class FoeDigSkill : FoeBaseSkill
{
    private const float MoundLength = 0.72f;

    /// <summary>Seconds after which a foe that digs on the spot throws up another mound.</summary>
    private const float MoundInterval = 0.5f;

    /// <summary>The newest mound is the last.</summary>
    private List<MoundAnimeObject> activeList = null!;
    private Stack<MoundAnimeObject> deactiveList = null!;
    private float lastMoundLength;
    private float currentDelay;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        (activeList, deactiveList) = ([], []);
    }

    public override void update(float dt)
    {
        base.update(dt);
        for (var i = activeList.Count - 1; i >= 0; i--)
        {
            activeList[i].update(dt);
            if (!activeList[i].isOver)
                continue;

            deactiveList.Push(activeList[i]);
            activeList.RemoveAt(i);
        }
    }

    public override void stop(bool dispose)
    {
        foreach (var mound in activeList.Concat(deactiveList))
            mound.stop();
        activeList.Clear();
        deactiveList.Clear();
        base.stop(dispose);
    }

    /// <param name="length">Length of the foe's way so far.</param>
    public void startDig(float length) => lastMoundLength = length;

    public void updateDig(float length, float dt)
    {
        currentDelay += dt;
        if (!Running || length - lastMoundLength < MoundLength && currentDelay < MoundInterval)
            return;

        stopDig();
        (lastMoundLength, currentDelay) = (length, 0);
        if (!deactiveList.TryPop(out var mound))
        {
            mound = new MoundAnimeObject { unit = enemy };
            mound.start();
        }

        activeList.Add(mound);
        mound.startFollow();
    }

    /// <summary>Lets the newest mound, below which the foe is, fade out.</summary>
    public void stopDig()
    {
        if (activeList is [.., var newest])
            newest.canDisappear = true;
    }
}
