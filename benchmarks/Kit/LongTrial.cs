/*
 * Spends the tickets of one event's long trial through the game's own calls. Visit first takes the
 * tickets that advertisements give, then pairs each ticket with the first chapter not yet passed
 * and hands it to Fight, which plays until the hero is back in his normal battle.
 */
using EducationUI;
using Game.Core;
using Game.Events;
using Game.Modes;
using Game.State;
using Game.UI;

namespace Benchmarks;

/// <summary>How <see cref="DailyPlayer"/> plays the event with the long trial: he fights all runs of the day, and learns any manual that he can pay.</summary>
internal static class LongTrial
{
    public static void Visit(EducationData hub, TDSHDData data)
    {
        var (trial, tickets) = (data.trialDataRoot!, data.trialDataRoot!.energyData!);
        while (tickets.add.hasRemainAdsCount)
            hub.addEnergyByAddData(tickets.id);
        // The chapter is looked up anew for each ticket, so a lost one is tried again; tickets
        // stay unspent once all chapters are passed.
        while (tickets.basic.currentShowCount > 0 && trial.dataList.Find(static chapter => !chapter.passStatus) is { } chapter)
        {
            // The list is built again after each manual, since paying for one changes what he can
            // still afford.
            while (hub.AffordableManualsOf(data).ToList().getRandomOne() is { } manual)
                hub.StudyManual(manual);
            hub.CountEventDay(data);
            hub.costEnergy(tickets.id, 1);
            Fight(EducationNode.Instance!, chapter);
        }
    }

    private static void Fight(EducationNode main, TrialData chapter)
    {
        // The change can be refused for the moment, so the game plays on between attempts.
        while (!main.changeTrialWait(chapter, hadChooseSuit: true))
            DailyPlayer.Play(1);
        main.EnterTrial(chapter);
        while (main.isNextTrial || !main.battleObject.isNormalBattle)
        {
            DailyPlayer.Play(1);
            main.battleObject.autoAttacking = true;
            PopupManager.Instance.HideAllWindow();
        }
    }
}
