/*
 * Plays the stall scene of a newborn foal in a headless game and checks where the player ends up.
 * Both tests begin with a WorkingDay, which has already reached the farm, and then load the stall
 * scene directly. One leaves the naming step by its button and must land in the horse house; the
 * other holds the pointer down and rubs until the scene's state moves from feeding to stroking to
 * the level-up.
 */
using System.Numerics;
using Engine.Input;
using Engine.Physics;
using Engine.Rendering;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Horses;
using Fernhoof.Jobs;
using Fernhoof.Scenery;
using Fernhoof.Scenes;
using Fernhoof.Widgets;
using MurvexHelper;

namespace Fernhoof.Tests;

[Category("Slow")]
public class FoalBirthTests
{
    [Test]
    public void whoHasNoTimeForTheFoalGetsHomeToIt()
    {
        using var day = new WorkingDay(horseLevel: 1);
        var horses = day.server.getDB<HorseDB>(nameof(eDB.Horse));
        LocalMyHorse mare = horses.getCurHorse()!;
        // The foal starts with an empty name, so the last check proves that leaving the scene gave
        // it one. It is linked from both sides, by parentId here and by the mare's foalId below.
        var foal = new LocalMyHorse(mare) { horseBio = eHorseBio.Baby, name = "", parentId = mare.uuid };
        horses.createHorse(foal, isCurHorse: false);
        mare.foalId = foal.uuid;
        ItemHelper.instance.add(foal);

        GameSceneHelper.getInstance().loadStallScene(mare.uuid, eStallCase.FoalNaming);
        Assert.That(day.host.RunUntil(() => !UISceneLoader.IsLoading && day.host.CanTouch("Leave"), 20f), Is.True);
        day.host.Click("Leave");
        Assert.That(day.host.RunUntil(() => day.scenes.Contains(nameof(eScene.HorseHouse)), 20f), Is.True);
        Assert.That(day.host.RunUntil(() => GameUIHelper.getInstance().isExistWindow(eResource.UIHorseRoomWindow), 20f), Is.True);
        Assert.That(foal.itemEvent, Is.EqualTo(eItemEvent.GrowUp));
        Assert.That(foal.name, Is.Not.Empty);
    }

    [Test]
    public void aFoalDrinksFallsAsleepAndIsStrokedAwake()
    {
        using var day = new WorkingDay(horseLevel: 1);
        GameSceneHelper.getInstance().loadStallScene("", eStallCase.FoalNaming);
        Assert.That(day.host.RunUntil(static () => !UISceneLoader.IsLoading && WorldScene.instance<StallScene>()?.getCurState() == (int)eStallCase.FoalFeeding, 20f), Is.True);
        StallScene stall = WorldScene.instance<StallScene>()!;

        Collider bottle = stall.m_foalData.feedingBottle!.m_bottleCollider;
        rubUntil(eStallCase.FoalStroke, () => bottle.WorldCenter, 0f);
        // Where the player sees its flank.
        rubUntil(eStallCase.FoalLevelUp, () => stall.m_foalData.m_foal.Transform.Position + new Vector3(0f, 0.15f, 0f), 0.25f);

        // The place is asked for again on every poll, so the pointer follows a target that moves.
        // A stroke of 0 holds still on the bottle, while 0.25 swings that far to either side about
        // every 0.7 seconds (2π / 9).
        void rubUntil(eStallCase next, Func<Vector3> place, float stroke)
        {
            InputState.Current.Press();
            bool isThere = day.host.RunUntil(
                () =>
                {
                    var swing = new Vector3(stroke * MathF.Sin((float)day.host.World.Time.Elapsed * 9f), 0f, 0f);
                    Vector3 seen = Camera.Main!.WorldToScreen(place() + swing);
                    InputState.Current.MoveTo(new Vector2(seen.X, seen.Y));
                    return stall.getCurState() == (int)next;
                },
                12f);
            InputState.Current.Release();
            Assert.That(isThere, Is.True, $"{next} is never reached");
        }
    }
}
