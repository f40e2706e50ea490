/*
 * Runs a leader's rounds as a loop of statuses: prepare() resets the counters and enters Prepare,
 * GiveOrders sends foes and enters Stay, and EndRound goes back to Prepare until config.count
 * rounds are done. The last StayOver lasts config.stayTime, WaitingOver may wait for the company,
 * and Over ends the attack. Extra orders run beside this loop, timed by Update. Both kinds of
 * orders share the scratch list _attackFoes, which FindFree refills before each use, and draw from
 * the same _atkIndexes.
 */
namespace Game.Battle;

/// <summary>The leader sends its company to attack in rounds, some at a time, and perhaps a few more in between.</summary>
[StatusType<FoeGroupAttack1Status>]
public partial class FoeGroupAttack1 : FoeBaseGroupAttack
{
    /// <summary>
    /// Turn counters by body id. prepare() doesn't clear them, so the turns carry on from one
    /// attack to the next.
    /// </summary>
    private Dictionary<int, FoeGroupAttackObject> _atkObjects = null!;

    /// <summary>
    /// Foes sent by rounds of this attack, which FindFree leaves out when config.excludeAtkFoe is
    /// set.
    /// </summary>
    private List<Foe> _attackedFoes = null!;
    private List<Foe> _attackFoes = null!;
    private List<int> _atkIndexes = null!;
    private List<int>? _atkSeqs;
    private int _curSeqIndex;
    private int _currentCount;
    private float _atkTime;

    private List<float> _times = null!;
    private int _curExtraAtkIndex;
    private int _curExtraCount;
    /// <summary>
    /// Seconds since prepare(). It isn't reset between extra orders, so times of 2 and 5 mean 2 and
    /// 5 seconds from the start, not 2 and 7.
    /// </summary>
    private float _curExtraDelay;

    public override FoeMoveType moveType => FoeMoveType.Normal;

    public override bool needAddCooldownIndexByEnter => true;

    public new FoeGroupAttack1Config config => (FoeGroupAttack1Config)base.config;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        (_atkObjects, _attackedFoes, _attackFoes, _atkIndexes, _times) = ([], [], [], [], []);
        statusActions[FoeGroupAttack1Status.Prepare] = GiveOrders;
        statusActions[FoeGroupAttack1Status.Stay] = () => Clock.Start(_atkTime);
        statusActions[FoeGroupAttack1Status.StayOver] = EndRound;
        statusActions[FoeGroupAttack1Status.Over] = runOverAction;
        updateActions[FoeGroupAttack1Status.Stay] = dt =>
        {
            GoBeside();
            if (Clock.Passed(dt))
                baseStatus = FoeGroupAttack1Status.StayOver;
        };
        updateActions[FoeGroupAttack1Status.StayOver] = dt =>
        {
            GoBeside();
            if (Clock.Passed(dt))
                baseStatus = FoeGroupAttack1Status.WaitingOver;
        };
        updateActions[FoeGroupAttack1Status.WaitingOver] = _ =>
        {
            if (config.waitMove || enemy.AllOfCompanyDo(Move))
                baseStatus = FoeGroupAttack1Status.Over;
        };
    }

    public override void prepare()
    {
        _curSeqIndex = _currentCount = _curExtraAtkIndex = _curExtraCount = 0;
        _curExtraDelay = 0;
        _attackedFoes.Clear();
        // A copy, because numbers are removed as they are dealt and the settings must stay whole
        // for the next attack.
        _atkIndexes = [.. config.atkIndex];
        _atkSeqs = config.attackSeq.getRandomOne();
        _times = [.. config.extra?.time ?? []];
        // With four times and a count of 2, two random ones are dropped. The rest keep their place
        // in a copied list, and without extra settings it is empty.
        while (_times.Count > (config.extra?.count ?? 0))
            _times.getRandomOneByRemove();
        baseStatus = FoeGroupAttack1Status.Prepare;
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (_curExtraCount >= _times.Count)
            return;

        _curExtraDelay += dt;
        if (_curExtraDelay >= _times[_curExtraCount])
            GiveExtraOrders(config.extra!);
    }

    public FoeGroupAttackObject getAtkObjectByProperty(int property) =>
        _atkObjects.TryGetValue(property, out var orders) ? orders : _atkObjects[property] = new FoeGroupAttackObject();

    private void GiveOrders()
    {
        // A leader without company has nobody to order and skips straight to the end.
        if (enemy.avatarFoes.Count == 0)
        {
            baseStatus = FoeGroupAttack1Status.Over;
            return;
        }

        if (config.property.Count == 0)
        {
            selectMoveFoeAttack();
        }
        else
        {
            foreach (var (id, orders) in config.property)
                selectPropertyFoeAttack(id, orders);
            _atkTime = config.atkTime;
        }

        baseStatus = FoeGroupAttack1Status.Stay;
    }

    private void selectMoveFoeAttack()
    {
        FindFree(config.excludeAtkFoe, config.selectType);
        // Each list wraps by its own length. An order of 0, 2 gives the kinds 0, 2, 0 in three
        // rounds, and kind 2 takes entry 0 of a list with two entries.
        var kind = _atkSeqs is { Count: > 0 } order ? order[_curSeqIndex % order.Count] : 0;
        _curSeqIndex++;
        var names = config.attack[kind % config.attack.Count];
        var count = config.foeCount[kind % config.foeCount.Count];
        _atkTime = config.atkTimes[kind % config.atkTimes.Count];
        enemy.randomIndex = RandomSync.CCRANDOM;

        var dealt = IC.NotFound;
        for (var i = 0; i < Math.Min(count, _attackFoes.Count); i++)
        {
            if (_atkIndexes.Count > 0)
            {
                dealt = _atkIndexes.getRandomOneByRemove();
                // When a round sends a single foe, its dealt number picks the time instead of the
                // kind: number 4 with three times takes entry 1.
                if (count == 1)
                    _atkTime = config.atkTimes[dealt % config.atkTimes.Count];
            }

            _attackFoes[i].ins.atkIndex = i;
            Send(_attackFoes[i], names[i % names.Count], dealt);
        }
    }

    private void selectPropertyFoeAttack(int id, FoeGroupAttack1PropertyConfig orders)
    {
        FindFree(config.excludeAtkFoe, FoeGroupSelectType.NearFromHero);
        _attackFoes.RemoveAll(foe => foe.ins.foeConfig.basic.propertyId != id);
        for (var i = 0; i < Math.Min(orders.foeCount, _attackFoes.Count); i++)
        {
            // The counter outlives the round, so the attacks keep rotating: with two attacks,
            // three foes get 0, 1, 0 and the next foe gets 1.
            var turn = getAtkObjectByProperty(id).curAtkIndex++;
            _attackFoes[i].ins.atkIndex = turn;
            Send(_attackFoes[i], orders.attack[turn % orders.attack.Count], IC.NotFound);
        }
    }

    private void GiveExtraOrders(FoeGroupAttack1ExtraConfig extra)
    {
        // Counted before looking for foes, so this moment is used up even when nobody is free.
        _curExtraCount++;
        FindFree(excludeAttacked: false, config.selectType);
        for (var i = 0; i < Math.Min(extra.foeCount, _attackFoes.Count); i++)
        {
            var turn = _curExtraAtkIndex++;
            var dealt = _atkIndexes.Count > 0 ? _atkIndexes.getRandomOneByRemove() : IC.NotFound;
            if (extra.randomByAtkIndex && dealt != IC.NotFound)
                turn = dealt;
            // Doesn't go through Send, so a foe ordered here isn't noted as having attacked and
            // can still be sent by a round.
            _attackFoes[i].enterAttackState(FoeAttackType.Normal, extra.attack[turn % extra.attack.Count], dealt);
        }
    }

    private void Send(Foe foe, string key, int index)
    {
        foe.enterAttackState(FoeAttackType.Normal, key, index);
        _attackedFoes.Add(foe);
    }

    /// <summary>
    /// Finds the foes that are free to attack because they only walk, in the order in which the leader sends them.
    /// </summary>
    private void FindFree(bool excludeAttacked, string selectType)
    {
        _attackFoes.Clear();
        foreach (var foe in enemy.avatarFoes.Array)
        {
            if (foe.Does(Move) && !(excludeAttacked && _attackedFoes.Contains(foe)))
                _attackFoes.Add(foe);
        }

        if (selectType == FoeGroupSelectType.Random)
            _attackFoes.shuffle();
        if (selectType is not (FoeGroupSelectType.NearFromHero or FoeGroupSelectType.FarFromHero))
            return;

        var target = (attackTarget ?? enemy).footCenter;
        var sign = selectType == FoeGroupSelectType.NearFromHero ? 1 : -1;
        // Squared distances sort like true ones and need no root. The sign of -1 turns the order
        // round, which puts the farthest foe first.
        _attackFoes.Sort((a, b) =>
            sign * Vector2.DistanceSquared(a.footCenter, target).CompareTo(Vector2.DistanceSquared(b.footCenter, target)));
    }

    private void EndRound()
    {
        enemy.removeLinearVelocity();
        // With a count of 3, rounds one and two lead back to Prepare, and the third starts the
        // closing wait.
        if (++_currentCount < config.count)
            baseStatus = FoeGroupAttack1Status.Prepare;
        else
            Clock.Start(config.stayTime);
    }

    private void GoBeside()
    {
        if (!config.canMove || attackTarget == null)
            return;

        var target = attackTarget.footCenter;
        // The goal is on the leader's own side: from X 0 with a target at 10 and a range of 3, it
        // walks to 7. It stops within 1 unit of the goal.
        var to = target + new Vector2(enemy.footCenter.X < target.X ? -config.range : config.range, 0);
        if (Vector2.Distance(enemy.footCenter, to) <= 1)
            enemy.removeLinearVelocity();
        else
            enemy.updateLinearVelocity(config.speed, to);
    }
}

public enum FoeGroupAttack1Status
{
    None = 0,
    Prepare = 1,
    Stay = 2,
    StayOver = 3,
    WaitingOver = 4,
    Over = 5,
}
