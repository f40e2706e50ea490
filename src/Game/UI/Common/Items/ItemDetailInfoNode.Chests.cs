/*
 * Turns the pools of a chest, or the rates of a lucky box, into text. updateDesc calls
 * DescribeChest or DescribeLuckyBox after Begin has emptied the shared fields, so both only fill
 * objName, desc, descList and labels. reloadView then shows what they left there, as one text or
 * as a list.
 */
namespace CommonUI;

/// <summary>The possible contents of a chest or a lucky box, with their chances.</summary>
public partial class ItemDetailInfoNode
{
    /// <summary>
    /// A pool's chance is its share of the summed weights, scaled by totalShowRate. With weights 1
    /// and 3 and a totalShowRate of 1, the first pool gets 1 * 1 / 4 = 0.25.
    /// </summary>
    private static string Odds(ChestConfig chest, ChestPoolConfig pool, string format) =>
        LongConvert.rateString(chest.totalShowRate * pool.rate / chest.poolList.Sum(static one => one.rate), format);

    private void DescribeChest(ChestConfig chest)
    {
        objName = Local(chest.name);
        if (chest.rateType == ChestRateType.EquipTrial)
        {
            // The trial lists its own pools first; the chest named by stageChestId follows under a
            // second heading, if that id is positive and has a config.
            ListPools(Local("成功通关后:"), chest);
            if (chest.stageChestId > 0 && educationData.chestConfigRoot.getConfig(chest.stageChestId) is { } perStages)
                ListPools(Local("每过三关:"), perStages);
        }
        else if (chest.poolList is [var only])
        {
            // A single pool needs no chance and stays one text in desc. If extraDesc adds a line,
            // desc has to join the list too, because reloadView switches to the list page as soon
            // as descList has an entry.
            desc = LocalizedUtils.Format("可以获得{0}", Local(only.desc)) + (only.type == ChestPoolType.Reset ? WorthOfReset(only) : "");
            if (!string.IsNullOrEmpty(chest.extraDesc))
                descList.Add(desc);
        }
        else
        {
            descList.AddRange(chest.poolList.Select(pool =>
                LocalizedUtils.Format("{0}几率获得{1}", Odds(chest, pool, "{0:0.0}%"), Local(pool.desc))));
        }

        if (!string.IsNullOrEmpty(chest.extraDesc))
            descList.Add(Local(chest.extraDesc));
        if (educationData.getVipOpenChestRateTargetString(chest.id) is { } betterOdds)
            descList.Add(betterOdds);
    }

    private void ListPools(string heading, ChestConfig chest)
    {
        descList.Add(heading);
        // These formats start with spaces, which itemRenderer takes as the sign to hide the dot,
        // so the pools look indented under their heading.
        descList.AddRange(chest.poolList.Select(pool => chest.poolList.Count == 1
            ? LocalizedUtils.Format("  可以获得{0}", Local(pool.desc))
            : LocalizedUtils.Format("  {0}几率获得{1}", Odds(chest, pool, "{0:0}%"), Local(pool.desc))));
    }

    /// <summary>For pools whose amounts are multiples of the reward of a reset now.</summary>
    private string WorthOfReset(ChestPoolConfig pool)
    {
        // Asks for the reward of the next reset, hence count + 1; without a chapter the stage
        // counts as 0.
        var now = educationData.getResetReward(educationData.resetData.count + 1, educationData.chapterData?.maxStageOfCurRun ?? 0);
        List<string> amounts = [];
        foreach (var one in pool.reward.Where(static one => one.rewardType == SimpleRewardType.Resource))
        {
            // Pool and reset amounts are paired by sortingOrder, and a resource without a partner
            // is left out. A count of 2 and a reset amount of 10.4 give 2 * 10 = 20, since
            // rounding comes before multiplying.
            if (now.FirstOrDefault(paid => paid.sortingOrder == one.sortingOrder) is { } paid)
                amounts.Add(ObjectConvert.toMPString(one.count * Math.Round(paid.count)) + Resource.getResourceName(one.rewardId));
        }

        return amounts.Count == 0 ? "" : LocalizedUtils.Format("\n(当前可获得{0})", string.Join('、', amounts));
    }

    private void DescribeLuckyBox(SimpleRewardLuckyBoxConfig box)
    {
        // A box with neither rates nor a package count reads like the plain resource it holds, so
        // the page stays as Begin set it.
        if (box.rate.Count == 0 && !box.showPackageCount)
        {
            updateResourceDesc(box.rewardId);
            return;
        }

        descType.SelectedPage = box.rate.Count > 0 ? "luckyBox" : "luckyBox1";
        descLabel3.Text = box.getDesc1();
        if (box.rate.Count > 0)
            (descLabel1.Text, descLabel2.Text) = (box.getTitle(), box.getDesc(educationData.chapterData?.maxStage ?? 0).TrimEnd());
    }

    private void onClickInfoBtn()
    {
        // cfg is null after a skill or a bare resource was described, and then the click shows
        // nothing.
        if (cfg?.luckyBox is { } box)
            TipLabel.Show("", box.getTips(educationData.chapterData?.maxStage ?? 0), infoBtn);
    }
}
