/*
 * Checks what befalls the horses of the farm (injuries, wishes, training, treats and awakening
 * talents) and that they return to a life of their own afterwards. Each test opens a FarmVisit,
 * starts an event through HorseEventHandler, the server or a horse's record, and then runs the
 * host until the effect shows. Clock time and host time are moved separately: pauses between
 * events and training need visit.clock, while walking, scenes and windows need host.Run. An
 * enabled m_tree is taken as the sign that a horse lives on by itself.
 */
using System.Numerics;
using Engine.Canvas;
using Engine.Canvas.Graphics;
using Engine.Objects;
using Engine.Rendering;
using Fernhoof.Base;
using Fernhoof.Care;
using Fernhoof.Client;
using Fernhoof.Farm;
using Fernhoof.Horses;
using Fernhoof.Items;
using Fernhoof.Scenery;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

public class HorseEventTests
{
    [Test]
    public void oneEventAtATimeAndAPauseAfterEach()
    {
        using var visit = new FarmVisit();
        HorseEventHandler events = HorseEventHandler.instance;
        LocalMyHorse horse = visit.server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!;
        Assert.That(isHurtAtPlay());
        // A second injury must be refused while the first one is still open.
        Assert.That(events.checkInjuryEvent(eItemEvent.RaceInjury), Is.False);
        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Bubble"), 10f), "nothing shows that it is hurt");

        // Ends the injury as the player would by skipping it, which frees the handler for the next
        // event.
        FarmHorseController.getInstance().requestSkipHorseEvent(isAd: false, horse.uuid, eItemEvent.SelfPlayInjury, null);
        visit.host.Run(0.5f);
        Assert.That(events.horseEvent, Is.EqualTo(eItemEvent.None));
        // The horse is healthy again, so this takes up to 1000 more walks, and none of them may
        // hurt it during the pause.
        Assert.That(isHurtAtPlay(), Is.False, "hurt again at once");
        visit.clock.Advance(TimeSpan.FromMinutes(5));
        Assert.That(isHurtAtPlay(), "only one walk a day is dangerous");

        // Finishes walks directly, without waiting for the horse to make them, until one hurts it
        // or 1000 are done. A single walk need not hurt it, hence the many tries. A horse that is
        // already hurt gives true without any walk, so heal it before asking again.
        bool isHurtAtPlay()
        {
            for (int walks = 0; walks < 1000 && !horse.isHurt; walks++)
                FarmHelper.instance.GetFarmHorseAnimationController().m_horseSelfPlay.doneMove();
            return horse.isHurt;
        }
    }

    /// <summary>Chests, offers and scenes hide the horses, also in the middle of what shows that one is hurt.</summary>
    [Test]
    public void aHurtHorseThatWasHiddenLivesOn()
    {
        using var visit = new FarmVisit();
        HorseEventHandler.instance.requestHorseInjuryDiseaseEvent(GameTableHelper.instance.getHorseEventTypeRow(eItemEvent.SelfPlayInjury)!);
        // Hides the horses right after the injury has begun, which interrupts whatever shows it,
        // and brings them back a second later. The ten seconds after that are for the horse to
        // recover its own life.
        FarmEntityHelper.instance.setEnableHorse(false);
        visit.host.Run(1f);
        FarmEntityHelper.instance.setEnableHorse(true);
        visit.host.Run(10f);
        Assert.That(visit.horses.TrueForAll(static horse => horse.m_tree.Enabled), "it stands still for ever");
    }

    [Test]
    public void aHurtHorseLivesOnWhenItIsChosen()
    {
        using var visit = new FarmVisit();
        var horses = visit.server.getDB<HorseDB>(nameof(eDB.Horse));
        // The horse that is not the current one; it exists because a visit has two horses by
        // default.
        LocalMyHorse hurt = horses.horses.getHorses().Find(horse => horse != horses.getCurHorse())!;
        // Written straight into the record, so the injury is already there when the horse is
        // chosen and no scene has been played for it.
        hurt.itemEvent = eItemEvent.RaceInjury;
        visit.host.Run(1f);
        visit.click("Horses");
        // Calls the list entry itself, found by the horse's uuid, so that the position in the list
        // does not matter.
        visit.host.World.FindComponents<UISelectHorseScrollItem>().First(item => item.horseUuid == hurt.uuid).onClick();
        visit.host.Run(1f);
        visit.click("Ok");
        visit.host.Run(15f);
        Assert.That(visit.horses.TrueForAll(static horse => horse.m_tree.Enabled), "it stands still for ever");
    }

    /// <summary>Its complaint would seem to come from the new one.</summary>
    [Test]
    public void aHurtHorseKeepsQuietWhileANewOneIsPresented()
    {
        using var visit = new FarmVisit();
        var horses = visit.server.getDB<HorseDB>(nameof(eDB.Horse));
        LocalMyHorse newOne = horses.horses.getHorses().Find(horse => horse != horses.getCurHorse())!;
        horses.getCurHorse()!.itemEvent = eItemEvent.SelfPlayInjury;
        // The hurt horse is the current one, while the scene presents the other: both would want
        // to speak at the same time.
        FarmHorseController.getInstance().setCutScene(newOne.uuid, eCutScene.Cut_CreateHorse);

        // Looked up through the same row that the event uses, so a change of wording does not
        // break the test.
        string complaint = StringHelper.get(GameTableHelper.instance.getHorseEventTypeRow(eItemEvent.SelfPlayInjury)!.msgId);
        bool hasComplained = false;
        Assert.That(visit.host.RunUntil(() =>
        {
            // The condition of the wait also keeps watch: it looks at the labels each time it is
            // asked and holds on to a hit, so a complaint that vanishes before the window opens is
            // still noticed. Hidden labels do not count.
            hasComplained |= visit.host.World.FindComponents<Label>().Any(label => label.Text == complaint && label.Owner.ActiveInHierarchy);
            return GameUIHelper.getInstance().isExistWindow(eResource.UIHorseCreateWindow);
        }, 20f), "nothing is presented");
        Assert.That(hasComplained, Is.False);
    }

    [Test]
    public void aTrainingThatEndsBehindAMinimisedGameIsOver()
    {
        using var visit = new FarmVisit();
        LocalMyHorse horse = visit.server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!;
        // Training needs a slot, here the first one of the training building.
        visit.server.requestStartHorseEvent(horse.uuid, "", eItemEvent.Training, null,
            ItemHelper.instance.findBuildingByType(eFarmHouse.Trainning)!.slotList[0].uuid, new LocalTraining(eTraining.Speed, 1));
        visit.host.Run(2f);
        visit.click("Tabs/Training", 1.5f);
        // Makes sure that the training is running and can be skipped; otherwise the missing button
        // at the end would prove nothing.
        Assert.That(visit.host.CanTouch("Status/Skip"));

        // The hour passes while the world is paused, so the end of the training has to be noticed
        // on return.
        visit.beAway(TimeSpan.FromHours(1));
        // Record and interface are compared together: the training is done, and the button to skip
        // it has gone.
        Assert.That((horse.itemEvent, visit.host.CanTouch("Status/Skip")), Is.EqualTo((eItemEvent.TrainingDone, false)));
    }

    [Test]
    public void aHorseThatIsChosenGoesOnTraining()
    {
        using var visit = new FarmVisit();
        var horses = visit.server.getDB<HorseDB>(nameof(eDB.Horse));
        LocalMyHorse trained = horses.horses.getHorses().Find(horse => horse != horses.getCurHorse())!;
        // The horse that trains is not the current one. It becomes so only through the list, and
        // that must neither stop nor finish the training.
        visit.server.requestStartHorseEvent(trained.uuid, "", eItemEvent.Training, null,
            ItemHelper.instance.findBuildingByType(eFarmHouse.Trainning)!.slotList[0].uuid, new LocalTraining(eTraining.Speed, 2));
        visit.host.Run(1f);

        visit.click("Horses");
        visit.host.World.FindComponents<UISelectHorseScrollItem>().First(item => item.horseUuid == trained.uuid).onClick();
        visit.host.Run(1f);
        visit.click("Ok");
        // Same horse and same event right after the choice, before the clock has been moved at
        // all.
        Assert.That((horses.getCurHorse(), trained.itemEvent), Is.EqualTo((trained, eItemEvent.Training)));

        // It plays by itself for an hour, and nobody looks.
        for (int minute = 0; minute < 60; minute++)
        {
            // The hour goes by in 60 small steps with two seconds of host time each, so that the
            // farm can act between them. One big jump would skip what happens in the meantime.
            visit.clock.Advance(TimeSpan.FromMinutes(1));
            visit.host.Run(2f);
        }

        Assert.That(trained.itemEvent, Is.EqualTo(eItemEvent.TrainingDone));
        Assert.That(HorseBooks.findFaults(visit.server), Is.Empty);
    }

    [Test]
    public void whatBefallsAHorseIsItsOwn()
    {
        using var visit = new FarmVisit();
        var horses = visit.server.getDB<HorseDB>(nameof(eDB.Horse));
        LocalMyHorse hurt = horses.getCurHorse()!;
        LocalMyHorse other = horses.horses.getHorses().Find(horse => horse != hurt)!;
        HorseEventHandler events = HorseEventHandler.instance;
        // Without treats, the event seen below can only be the injury or none.
        events.setActiveEvent(eItemEvent.Follow, false);
        // Strikes the current horse, which is the one kept in hurt.
        events.requestHorseInjuryDiseaseEvent(GameTableHelper.instance.getHorseEventTypeRow(eItemEvent.SelfPlayInjury)!);

        var seen = new List<eItemEvent>();
        // Away, back and away again: the injury has to disappear with its horse, be found again
        // with it, and not stick to the handler.
        foreach (LocalMyHorse chosen in new[] { other, hurt, other })
        {
            // The farm learns of the new choice only through the message posted in the callback,
            // hence the half second after it.
            visit.server.requestCallback<S2C_SelectHorse>(new C2S_SelectHorse { horseUuid = chosen.uuid }, static _ => GameMsgHelper.post(new RefreshFarmHorseMsg()));
            visit.host.Run(0.5f);
            seen.Add(events.horseEvent);
        }

        Assert.That(seen, Is.EqualTo(new[] { eItemEvent.None, eItemEvent.SelfPlayInjury, eItemEvent.None }));
        FarmHorseController.getInstance().requestSkipHorseEvent(isAd: false, hurt.uuid, eItemEvent.SelfPlayInjury, null);
        // Five minutes get over the pause that follows an event; after that a wish has to come
        // within 90 s of host time.
        visit.clock.Advance(TimeSpan.FromMinutes(5));
        Assert.That(visit.host.RunUntil(() => events.wish is not null, 90f), "nobody wishes for anything any more");
    }

    [Test]
    public void nobodyIsAskedForWhatTheHorseBeforeWishedFor()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        HorseEventHandler.instance.runEvent(eItemEvent.Play);
        visit.host.Run(1f);
        // The bubble must be there first, or its absence after the change of horse would mean
        // nothing.
        Assert.That(visit.host.CanTouch("Bubble"));

        LocalMyHorse other = visit.server.getDB<HorseDB>(nameof(eDB.Horse)).horses.getHorses().Find(static horse => horse.uuid != FarmHorseController.getInstance().curHorseUuid)!;
        // Nobody has answered the wish. Choosing another horse alone must take the bubble away.
        visit.server.requestCallback<S2C_SelectHorse>(new C2S_SelectHorse { horseUuid = other.uuid }, static _ => GameMsgHelper.post(new RefreshFarmHorseMsg()));
        visit.host.Run(1f);
        Assert.That(visit.host.CanTouch("Bubble"), Is.False);
    }

    /// <summary>Nobody is troubled at once; later a bubble asks for something, and goes away when nobody answers.</summary>
    [Test]
    public void aHorseWishesForSomethingNowAndThen()
    {
        using var visit = new FarmVisit();
        HorseEventHandler events = HorseEventHandler.instance;
        // Treats are switched off so that they cannot take the place of a wish.
        events.setActiveEvent(eItemEvent.Follow, false);
        visit.host.Run(50f);
        Assert.That(events.wish, Is.Null);
        // Together with the quiet time before, the first wish has to come between 50 and 80 s
        // after the start.
        Assert.That(visit.host.RunUntil(() => events.wish is not null, 30f), "it never wishes for anything");

        // A wish grows old by the clock, but the host has to run for anyone to notice.
        visit.clock.Advance(TimeSpan.FromMinutes(2));
        Assert.That(visit.host.RunUntil(() => events.wish is null, 30f), "it asks for ever");
        visit.host.Run(60f);
        Assert.That(events.wish, Is.Null, "it asks again at once");

        // Jumps over the pause, so that the next wish is due within half a minute.
        visit.clock.Advance(TimeSpan.FromMinutes(5));
        Assert.That(visit.host.RunUntil(() => events.wish is not null, 30f));
        visit.server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!.condition = 50f;
        // Answers whatever is being wished for, so the test does not depend on which wish came up.
        events.fulfil(events.horseEvent, FarmHorseController.getInstance().curHorseUuid);
        Assert.That(events.wish, Is.Null);
        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Center"), 5f), "there is no thanks");
    }

    [Test]
    public void thanksTellHowFarALevelBarRises()
    {
        using var visit = new FarmVisit();
        LocalMyHorse horse = visit.server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!;
        // Starts the level at zero experience, so that what the horse has afterwards is exactly
        // what the race brought.
        horse.levelExp = new LevelExp(10, 0);
        visit.server.requestReceiveItemEventReward(eItemEvent.Race, null);
        visit.host.Run(0.5f);

        // Whole numbers, rounded down: 37 of 500 points would be 100 * 37 / 500 = 7. The message
        // has to round in the same way.
        long rise = 100 * horse.levelExp.exp / GameTableHelper.instance.getRow<HorseLevelRow>(eTable.HorseLevel, 10)!.maxExp;
        // Exactly one message box may be open. Its labels are joined because the rise may stand in
        // any of them.
        string thanks = string.Concat(visit.host.World.FindComponents<UIMsgBox>().Single().Owner.GetComponentsInChildren<Label>().Select(static label => label.Text));
        Assert.That(thanks, Does.Contain($"+{rise}%"));
    }

    [Test]
    public void theBubbleOfAWakingTalentLeadsToIt()
    {
        using var visit = new FarmVisit();
        visit.host.Run(2f);
        LocalMyHorse horse = visit.server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!;
        (horse.subEvent, horse.potential) = (eItemEvent.ReadyPotential, ePotential.First);
        // The record was changed directly, so the interface has to be told to look at this horse
        // again before there is a bubble to click.
        GameUIHelper.getInstance().sendMessageUI(eResource.UIFarmMainMiddle, eMessageUI.HorseStatus, horse.uuid);
        visit.click("Bubble");
        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Awake"), 20f), "the talent is nowhere to be seen");
    }

    [Test]
    public void bubblesOfACrowdStandSideBySide()
    {
        using var visit = new FarmVisit(horseCount: 5);
        foreach (LocalMyHorse horse in visit.server.getDB<HorseDB>(nameof(eDB.Horse)).horses.getHorses())
        {
            horse.subEvent = eItemEvent.ReadyPotential;
            // One message for each horse, as each is named by its own uuid.
            GameUIHelper.getInstance().sendMessageUI(eResource.UIFarmMainMiddle, eMessageUI.HorseStatus, horse.uuid);
        }

        foreach (FarmHorse horse in visit.horses)
        {
            // Life is suspended before the move, or the horses would walk apart and their bubbles
            // would no longer compete for the same spot.
            horse.suspendLife();
            horse.Transform.Position = visit.horses[0].Transform.Position;
        }

        visit.host.Run(2f);
        // The place on the screen is the anchored position plus the shift that moves a bubble
        // aside; the position alone would leave out that correction.
        Vector2[] bubbles = [.. visit.host.World.FindComponents<UIHorseEventIcon>().Select(static icon => icon.Rect().AnchoredPosition + icon.shift)];
        Assert.That(bubbles, Has.Length.EqualTo(5));
        // Each bubble is compared with the ones before it, so each of the ten pairs is checked
        // once. For the first one the slice is empty and the check passes.
        for (int i = 0; i < bubbles.Length; i++)
            Assert.That(bubbles[..i].Select(other => Vector2.Distance(other, bubbles[i])), Has.All.GreaterThan(70f));
        // A single pile of five, 70 apart, would be 280 high, so the bubbles have to spread
        // sideways as well.
        Assert.That(bubbles.Max(static place => place.Y) - bubbles.Min(static place => place.Y), Is.LessThan(160f), "they tower up into the bars of the screen");
    }

    [Test]
    public void aHorseComesForItsTreats()
    {
        using var visit = new FarmVisit();
        HorseEventHandler events = HorseEventHandler.instance;
        events.checkFollowEvent();
        Assert.That(events.horseEvent, Is.EqualTo(eItemEvent.Follow));

        var target = visit.host.World.FindComponent<HorseFollowEventTarget>()!;
        // Kept as a value, because the treat may be gone by the time the horse's distance to it is
        // measured.
        Vector3 place = target.Transform.Position;
        Assert.That(Camera.Main!.Sees(place), Is.True, "the treat is out of sight");
        visit.host.Run(1f);
        // Stands in for the touch. The second before it lets the scene settle with the treat in
        // place.
        target.moveHorse();
        Assert.That(visit.host.RunUntil(() => Vector3.Distance(visit.horses[0].Transform.Position, place) < 1.5f, 30f), Is.True, "the horse never comes");

        // Nobody touches the next one, which waits until the reward has been read.
        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Center"), 10f), Is.True, "there is no reward");
        visit.click("Center");
        // The next treat is left alone. Within 40 s its event has to end by itself and take the
        // treat with it.
        visit.host.Run(40f);
        Assert.That(events.horseEvent, Is.EqualTo(eItemEvent.None));
        Assert.That(visit.host.World.FindComponent<HorseFollowEventTarget>().IsAlive(), Is.False, "the treat stays for ever");
    }

    [Test]
    public void aTreatTouchedInTheLastMomentWaitsForTheHorse()
    {
        using var visit = new FarmVisit();
        HorseEventHandler.instance.checkFollowEvent();
        var treat = visit.host.World.FindComponent<HorseFollowEventTarget>()!;
        // Waits until shortly before an untouched treat would go.
        visit.host.Run(28f);
        // The horse is put on the other side of the farm: with the treat at X 3 it starts at X -7.
        // It is at least seven units away in any case, so it cannot arrive before the usual time
        // is up.
        FarmEntityHelper.instance.findCurrentHorse()!.Transform.Position = new Vector3(treat.Transform.Position.X > 0f ? -7f : 7f, 0f, -6f);
        treat.moveHorse();
        // Reward after up to 28 more seconds: together with the wait before, that is longer than
        // an untouched treat stays.
        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Center"), 28f), Is.True, "it is gone before the horse is there");
    }

    [Test]
    public void aTouchInAWindowReachesNoTreatBehindIt()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        HorseEventHandler.instance.checkFollowEvent();
        // The shop is opened after the treat has been laid out, so it lies between the touch and
        // the treat.
        visit.click("Shop");
        // The middle of the treat's collider on the screen, so that the touch would certainly hit
        // it if the window let it through.
        Vector3 treat = Camera.Main!.WorldToScreen(visit.host.World.FindComponent<HorseFollowEventTarget>()!.m_collider.WorldCenter);
        visit.host.ClickAt(new(treat.X, treat.Y));
        // Time enough for a horse to set off and fetch it, had the touch reached the treat.
        visit.host.Run(12f);
        Assert.That(visit.host.CanTouch("Center"), Is.False, "the horse has fetched it");
    }

    [Test]
    public void aTouchOnATreatDoesNotLeadIntoTheHouseBehindIt()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        HorseEventHandler.instance.checkFollowEvent();
        var treat = visit.host.World.FindComponent<HorseFollowEventTarget>()!;
        // Moved to a fixed place in front of a house, so that one touch could mean either of them.
        treat.Transform.Position = new Vector3(-6.9f, 0f, 6.9f);
        // Aims one unit above the ground, at the body of the treat and not at its foot.
        Vector3 place = Camera.Main!.WorldToScreen(treat.Transform.Position + Vector3.UnitY);
        visit.host.ClickAt(new(place.X, place.Y));
        visit.host.Run(1f);
        // The menu can be touched only as long as no house has been entered; the horse being led
        // shows that the treat took the touch.
        Assert.That(visit.host.CanTouch("Menu"), "the player is in the stable");
        Assert.That(FarmEntityHelper.instance.findCurrentHorse()!.isLed, "nobody comes for the treat");
    }

    [Test]
    public void aHorseWaitsForItsNextTreatButNotForEver()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        HorseEventHandler.instance.checkFollowEvent();
        visit.host.World.FindComponent<HorseFollowEventTarget>()!.moveHorse();
        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Center"), 30f), "there is no reward");
        visit.click("Center");
        // The shop stays open for 50 s after the reward. The next treat has to run out behind it,
        // and the horse that waited for it must be let go.
        visit.click("Shop", 50f);
        Assert.That(HorseEventHandler.instance.horseEvent, Is.EqualTo(eItemEvent.None), "the treat stays for ever");
        Assert.That(FarmEntityHelper.instance.findCurrentHorse()!.m_tree.Enabled, "the horse has no life of its own any more");
    }

    [Test]
    public void aPosingHorseStaysWhenItsTreatIsGone()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        HorseEventHandler.instance.checkFollowEvent();
        // The treat is already out when the photo mode starts, so the horse has two reasons to be
        // somewhere.
        visit.click("Photo");
        visit.click("Bubble");
        Assert.That(visit.host.RunUntil(() => visit.host.CanTouch("Shutter"), 20f));
        // The posing horse is recognised by its place: it is the one nearest to the spot for
        // photos.
        FarmHorse horse = visit.horses.MinBy(static each => Vector3.Distance(each.Transform.Position, FarmHelper.instance.targetPhotoPosition!.Transform.Position))!;
        Vector3 place = horse.Transform.Position;
        // Long enough for the treat to run out while the horse poses. Its end must not send the
        // horse back into its own life and out of the picture.
        visit.host.Run(50f);
        Assert.That(HorseEventHandler.instance.horseEvent, Is.EqualTo(eItemEvent.None));
        Assert.That(Vector3.Distance(horse.Transform.Position, place), Is.LessThan(2f), "it has left the picture");
    }

    /// <summary>When the player comes back to an idle farm, the horse that he goes about with waits for him.</summary>
    [Test]
    public void aHorseLivesOnWhileAnotherOnePoses()
    {
        using var visit = new FarmVisit();
        HorseEventHandler.instance.setActiveEvent(eItemEvent.Follow, false);
        visit.host.Run(40f);
        visit.click("Photo");
        FarmHorse waiting = FarmEntityHelper.instance.findCurrentHorse()!;
        // Confirms that the current horse has really stopped to wait; otherwise the last check
        // would hold without anything having happened.
        Assert.That(waiting.m_tree.Enabled, Is.False);
        // Picks the bubble of a different horse, so that the waiting one is no longer needed and
        // has to be released.
        visit.host.World.FindComponents<UIHorseEventIcon>().First(bubble => bubble.itemUuid != waiting.horseUuid).onClick();
        visit.host.Run(10f);
        Assert.That(waiting.m_tree.Enabled);
    }

    /// <summary>It stands in for the chosen horse, which is lent out while it plays by itself and comes home again.</summary>
    [Test]
    public void aHorseThatPlayedForAnotherLivesOn()
    {
        using var visit = new FarmVisit();
        LocalMyHorse chosen = visit.server.getDB<HorseDB>(nameof(eDB.Horse)).getCurHorse()!;
        FarmHelper.instance.playHorse(isSelfPlay: true);
        visit.host.Run(1f);
        visit.server.requestStartHorseEvent(chosen.uuid, "", eItemEvent.Rent);
        // With the chosen horse lent out, refreshing the pasture makes another one the current
        // horse, and that one is looked up next.
        FarmHorseController.refreshPasture();
        FarmHorse other = FarmEntityHelper.instance.findCurrentHorse()!;
        visit.host.RunUntil(() => !other.m_tree.Enabled, 40f);
        // Ends the loan early and so brings the chosen horse home while the other is still
        // standing in for it.
        FarmHorseController.getInstance().requestSkipHorseEvent(isAd: false, chosen.uuid, eItemEvent.Rent, null);
        visit.host.Run(20f);
        Assert.That(other.m_tree.Enabled, "it stands still for ever");
    }

    [Test]
    public void aHorseOnItsWayToATreatLivesOnWhenAnotherIsChosen()
    {
        using var visit = new FarmVisit();
        visit.host.Run(1f);
        HorseEventHandler.instance.checkFollowEvent();
        // Remembered before the change, because findCurrentHorse gives another horse afterwards.
        FarmHorse sent = FarmEntityHelper.instance.findCurrentHorse()!;
        visit.host.World.FindComponent<HorseFollowEventTarget>()!.moveHorse();
        // The choice falls while the first horse is still on its way, which leaves the errand
        // without its current horse.
        visit.server.requestCallback<S2C_SelectHorse>(new C2S_SelectHorse { horseUuid = visit.horses.Find(horse => horse != sent)!.horseUuid },
            static _ => GameMsgHelper.post(new RefreshFarmHorseMsg()));
        visit.host.Run(20f);
        Assert.That(sent.m_tree.Enabled, "it stands still for ever");
    }

    [Test]
    public void theTreatStaysBehindWithTheFarm()
    {
        using var visit = new FarmVisit();
        HorseEventHandler events = HorseEventHandler.instance;
        events.checkFollowEvent();
        visit.host.Run(0.5f);
        // The treat has to exist first, or its absence after the stop would prove nothing.
        Assert.That(visit.host.World.FindComponent<HorseFollowEventTarget>().IsAlive());

        // Stopping the handler must also clear away what it has laid out, and a tenth of a second
        // has to be enough for that.
        FarmHorseController.getInstance().SetHorseEventHandlerStop();
        visit.host.Run(0.1f);
        Assert.That(visit.host.World.FindComponent<HorseFollowEventTarget>().IsAlive(), Is.False);
    }
}
